import { t } from '@/shell/texte'
import { bf } from '@/texts/de/bf'
import { BEFINDEN } from '@/texts/kennungen/befinden'
import type { Befinden } from './typen'

/** The ready-made moods with their German texts. */
export const BEFINDEN_VORGABE = new Map<string, string>(
  BEFINDEN.map((vorlage) => [vorlage, bf[`v_${vorlage}`]]),
)

const vorlageText = (vorlage: string) => t(`bf.v_${vorlage}`, BEFINDEN_VORGABE.get(vorlage) ?? vorlage)

/** A member's mood in one line. */
export function befindenText(befinden?: Befinden | null): string {
  if (!befinden) return ''
  const { emoji = '', text, vorlage } = befinden
  return `${emoji} ${text || (vorlage ? vorlageText(vorlage) : '')}`.trim()
}
