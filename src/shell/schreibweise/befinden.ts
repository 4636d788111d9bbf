import { BEFINDEN_VORGABE } from '@/texts/kennungen/befinden'
import { eintrag } from '../eintrag'
import { t } from '../texte'
import type { Befinden } from '../typen'

export const vorlageText = (vorlage: string) =>
  t(`bf.v_${vorlage}`, eintrag(BEFINDEN_VORGABE, vorlage) ?? vorlage)

/** A member's mood in one line. */
export function befindenText(befinden?: Befinden | null): string {
  if (!befinden) return ''
  const { emoji = '', text, vorlage } = befinden
  return `${emoji} ${text || (vorlage ? vorlageText(vorlage) : '')}`.trim()
}
