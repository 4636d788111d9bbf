import { MINUTE, TAG } from '../../bremsen'
import type { NurLesbar } from '../../lager/beobachten'
import { tagNummer } from '../../tage'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { hatGesehen, istAbgelaufen } from '../chatmedien/frist'
import type { GespeichertesMedium } from '../chatmedien/typen'

type Medium = NurLesbar<GespeichertesMedium>

/** So long after the first time a snap can be seen once more. */
const NOCHMAL_MS = TAG

/** Whoever has it before them for the last time may still report it: so long its bytes stay. */
const MELDEN_MS = 10 * MINUTE

/** The member looks at it once more right now. */
export const siehtNochmals = ({ nochmals }: Medium, wer: string): boolean => (nochmals?.[wer] ?? 0) > jetzt()

/** A player fetches a film piece by piece while it already shows, and may be held. */
export const laeuftNoch = ({ art, dauer = 0, gesehen, nochmals }: Medium, wer: string): boolean =>
  art === 'video' && jetzt() < Math.max(gesehen[wer] ?? 0, nochmals?.[wer] ?? 0) + dauer * 1000 + MINUTE

/** They have seen it once, and neither again nor reported it. */
export const bleibtEinmal = (medium: Medium, wer: string): boolean =>
  hatGesehen(medium, wer) &&
  !medium.nochmals?.[wer] &&
  !medium.gemeldet?.[wer] &&
  jetzt() < (medium.gesehen[wer] ?? 0) + NOCHMAL_MS &&
  !istAbgelaufen(medium)

/** Each member has one second look a day, whatever snap it is for. */
export const darfNochmals = ({ media }: Zustand, medium: Medium, wer: string): boolean =>
  siehtNochmals(medium, wer) || (bleibtEinmal(medium, wer) && media.nochmalAm[wer] !== tagNummer())

/** Nothing of it will be shown to them again, and a report has what it needs. */
export const istFertig = (medium: Medium, wer: string): boolean =>
  medium.gemeldet?.[wer] !== undefined ||
  (hatGesehen(medium, wer) &&
    !bleibtEinmal(medium, wer) &&
    jetzt() >= Math.max(medium.nochmals?.[wer] ?? 0, medium.gesehen[wer] ?? 0) + MELDEN_MS)
