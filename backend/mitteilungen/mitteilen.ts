import type { PushDaten } from '../../src/shell/pushDaten'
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

/** Lets a member know, wherever in the app or outside of it they are. The oldest make room. */
export function mitteilen({ mitteilungen }: Zustand, an: string, daten: PushDaten, text: string): void {
  const nummer = Number(Object.keys(mitteilungen).at(-1) ?? 0) + 1
  mitteilungen[nummer] = { an, daten, text: text.slice(0, TEXT_MAX), wann: jetzt() }
  delete mitteilungen[nummer - HOECHSTENS]
}
