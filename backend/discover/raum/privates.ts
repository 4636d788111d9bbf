import { nurLesen } from '../../lager/beobachten'
import { raeumeVon } from '../../rooms/angekreuzt'
import { privatesIn } from '../../rooms/themen'
import type { Zustand } from '../../zustand'

/** The private rooms that a member lets count among everybody. */
export function freigegeben(zustand: Zustand, wer: string): string[] {
  const an = nurLesen(zustand.discover.decks)[wer]?.privat ?? []
  return an.length ? raeumeVon(zustand, wer).filter((raum) => an.includes(raum)) : []
}

/** What the two share of it: both are in the room, and both have said yes. */
export function privatGeteilt(zustand: Zustand, ich: string, wer: string): string[] {
  const meine = freigegeben(zustand, ich)
  const beide = meine.length ? freigegeben(zustand, wer).filter((raum) => meine.includes(raum)) : []
  return [...new Set(beide.flatMap((raum) => privatesIn(raum) ?? []))]
}
