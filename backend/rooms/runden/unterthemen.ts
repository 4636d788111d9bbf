import { eintrag } from '../../../src/shell/eintrag'
import { RAUMOPTIONEN } from '../../../src/texts/kennungen/raumoptionen'
import { t } from '../../texte'

/** The question of a topic whose answers divide it into subtopics. */
const JE_THEMA = {
  gesundheit: 'ges_thema',
  gespraech: 'gespraech_themen',
  ehrenamt: 'ehrenamt_feld',
} as const

/** Who shares one illness has not agreed to meet another. */
export const unterthemaPflicht = (thema: string): boolean => thema === 'gesundheit'

export function unterthemenVon(thema = ''): { id: string; name: string }[] {
  const liste = eintrag<(typeof JE_THEMA)[keyof typeof JE_THEMA]>(JE_THEMA, thema)
  return liste ? RAUMOPTIONEN[liste].map((id) => ({ id, name: t(`rfo.${liste}.${id}`, id) })) : []
}

export const unterthemaName = (thema?: string, unterthema?: string): string | undefined =>
  unterthemenVon(thema).find(({ id }) => id === unterthema)?.name
