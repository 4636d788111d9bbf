import type { Zustand } from '../zustand'
import { fuerMitglied } from './mitteilen'
import { zuruecknehmen } from './versenden'

/** What a member has read on one device, their phones no longer tell. */
export function vomSchirm(zustand: Zustand, wer: string, chat: string): void {
  const { mitteilungen } = zustand
  const nummern = fuerMitglied(mitteilungen, wer).flatMap(([nummer, { raus, vorbei, daten }]) => {
    const { art, match_id, chat_id, raum } = daten
    const steht = raus !== undefined && !vorbei && art !== 'anruf'
    return steht && [match_id, chat_id, raum].includes(chat) ? nummer : []
  })
  zuruecknehmen(zustand, wer, nummern)
}
