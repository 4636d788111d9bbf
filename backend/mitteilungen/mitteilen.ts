import type { PushDaten } from '../../src/shell/pushDaten'
import { inSprache } from '../texte'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

export interface Mitteilung {
  an: string
  daten: PushDaten
  text: string
  wann: number
}

const HOECHSTENS = 500
const TEXT_MAX = 200

/**
 * Lets a member know, wherever in the app or outside of it they are. `worte` speaks their language, not that of
 * whoever caused it. The oldest make room.
 */
export function mitteilen(
  { mitglieder, mitteilungen }: Zustand,
  an: string,
  daten: PushDaten,
  worte: () => string,
): void {
  const text = inSprache(mitglieder[an]?.konto.language, worte)
  const nummer = Number(Object.keys(mitteilungen).at(-1) ?? 0) + 1
  mitteilungen[nummer] = { an, daten, text: text.slice(0, TEXT_MAX), wann: jetzt() }
  delete mitteilungen[nummer - HOECHSTENS]
}
