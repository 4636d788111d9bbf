import { falten } from '@/shell/schreibweise/falten'
import { angabe, t } from '@/shell/texte'
import type { Verteilt, Weiterleitungsziel } from './typen'
import { zielSchluessel } from './zielSchluessel'

export const zielName = ({ name }: Weiterleitungsziel): string => name || t('gc.weiter_gruppe', 'Gruppe')

export const storyName = () => t('teilen.story', 'In meine Story')

/** Those whose name holds the words; one without a name is found by none. */
export function gefundene(ziele: readonly Weiterleitungsziel[], worte: string) {
  const gesucht = falten(worte.trim())
  return ziele.filter(({ name = '' }) => falten(name).includes(gesucht))
}

/** What went where, or to whom it didn't and why. */
export function bericht(verteilt: readonly Verteilt[], ziele: readonly Weiterleitungsziel[]) {
  const summe = (was: 'ok' | 'fehler') => verteilt.reduce((bisher, eines) => bisher + (eines[was] || 0), 0)
  const gescheitert = verteilt.flatMap(({ ergebnisse = [] }) => ergebnisse).filter(({ ok }) => ok === false)
  const stories = verteilt.flatMap(({ story }) => (story?.ok === false ? [story.fehler ?? ['']] : []))
  const ok = summe('ok')
  return {
    ok,
    status:
      gescheitert.length + stories.length
        ? t('gc.weiter_teil', '{ok} gesendet, {fehler} nicht:', {
            ok,
            fehler: summe('fehler') + stories.length,
          })
        : '',
    zeilen: [
      ...gescheitert.map((eines) => {
        const ziel = ziele.find((einer) => zielSchluessel(einer) === zielSchluessel(eines))
        return angabe(ziel ? zielName(ziel) : '?', eines.grund ?? '')
      }),
      ...stories.flat().map((grund) => angabe(storyName(), grund)),
    ],
  }
}
