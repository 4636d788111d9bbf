import { MINUTE } from '../../bremsen'
import { jetzt } from '../../uhr'
import { ernst } from './ernst'

/** When Pimo last named help below an answer, and how grave that sounded. */
export interface Wink {
  wann: number
  ernst: number
}

/** After so long without doubt it is another talk. */
const PAUSE = 60 * MINUTE

/** So much graver it sounds before the same talk has the line again. */
const GRAVER = 1.5

/** Whether an answer names help besides: once in a talk is enough, unless it grows worse. */
export function winken(talk: { wink?: Wink }, text: string): boolean {
  const neu = { wann: jetzt(), ernst: ernst(text) }
  const { wink } = talk
  if (wink && neu.wann - wink.wann < PAUSE && neu.ernst < wink.ernst + GRAVER) return false
  talk.wink = neu
  return true
}
