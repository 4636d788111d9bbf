import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'

/** Rooms of which others learn only when both want it, and as what they may then be named. */
export const PRIVATE_RAEUME: Readonly<Record<string, string>> = {
  abenteuer: 'erotik',
  neigungen: 'erotik',
  gesundheit: 'gesundheit',
}

/** The topic rooms that a member is in. */
export const raeumeVon = ({ chats }: Zustand, wer: string): string[] =>
  Object.values(nurLesen(chats.chats)).flatMap(({ art, raum, leute }) =>
    art === 'thema' && raum && leute.includes(wer) ? [raum] : [],
  )

/** The private rooms that a member lets count among everybody. */
export function freigegeben(zustand: Zustand, wer: string): string[] {
  const an = nurLesen(zustand.discover.decks)[wer]?.privat ?? []
  return an.length ? raeumeVon(zustand, wer).filter((raum) => an.includes(raum)) : []
}

/** What the two share of it: both are in the room, and both have said yes. */
export function privatGeteilt(zustand: Zustand, ich: string, wer: string): string[] {
  const meine = freigegeben(zustand, ich)
  const beide = meine.length ? freigegeben(zustand, wer).filter((raum) => meine.includes(raum)) : []
  return [...new Set(beide.flatMap((raum) => PRIVATE_RAEUME[raum] ?? []))]
}
