import type { Teil } from './Teil'
import type { Zustand } from './zustand'

/** The ways in which members part: from each other, from a company, from us. */
interface Trennungen {
  /** One has blocked the other. */
  block: { wer: string; mit: string }
  /** Two are friends no longer, or one has ended their match. */
  ende: { wer: string; mit: string }
  /** Somebody is out of a room or a group of friends, by the id of its chat, or no longer takes part in an experience. */
  hinaus: { wer: string; raum?: string; erlebnis?: string }
  /** The last one has left it, or their account is gone. */
  raumWeg: { raum: string }
  /** An experience does not take place. */
  abgesagt: { erlebnis: string }
  /**
   * Signed out on every device: of their own accord, by a new password, or because they have asked for deletion; `von`:
   * they have locked out this one alone, by its sign-in.
   */
  abgemeldet: { wer: string; von?: string }
  /** Is no promoter any more. */
  promoterende: { wer: string }
  /** An account is deleted. */
  geloescht: { wer: string }
  /** An account becomes part of another. */
  vereint: { wer: string; mit: string }
}

export type Art = keyof Trennungen

/**
 * What a subsystem ends with each parting, and whom it tells. It finds everything as it was before; what it returns is
 * done afterwards.
 */
export type Nach = {
  // biome-ignore lint/suspicious/noConfusingVoidType: most have nothing left to do.
  [A in Art]: ((zustand: Zustand, was: Trennungen[A]) => void | (() => void)) | undefined
}

/** With these nothing ends here: the compiler wants every parting named. */
export const nichts = <A extends Art>(...arten: A[]) =>
  Object.fromEntries(arten.map((art) => [art, undefined])) as Record<A, undefined>

let alle: readonly Nach[] = []

/** They are handed over: fetched from here, they would load the whole back end before whoever parts somebody. */
export function nachNennen(teile: readonly Teil[]): void {
  alle = teile.flatMap(({ nach }) => (nach && nach !== 'ohne' ? nach : []))
}

/** Members have parted, or do so by `tun`: each subsystem ends what hangs on it. */
export function getrennt<A extends Art>(
  zustand: Zustand,
  art: A,
  was: Trennungen[A],
  tun?: () => void,
): void {
  const danach = alle.map((nach) => nach[art]?.(zustand, was))
  tun?.()
  for (const eines of danach) eines?.()
}
