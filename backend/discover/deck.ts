import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import type { Antwort, Deck } from './typen'

export const LEERES_DECK: Deck = {
  auswahl: { tag: '', leute: [] },
  heute: { tag: '', wahl: [] },
  oben: [],
  ohneAngebote: false,
  verborgen: [],
  privat: [],
}

/** A member's deck, made on first use. */
export function deckVon({ discover }: Zustand, wer: string): Deck {
  discover.decks[wer] ??= structuredClone(LEERES_DECK)
  return discover.decks[wer]
}

/** All that a member has answered, by person. */
export function antwortenVon({ discover }: Zustand, wer: string): Record<string, Antwort> {
  discover.antworten[wer] ??= {}
  return discover.antworten[wer]
}

/** One likes the other. */
export function mag({ discover }: Zustand, wer: string, wen: string): boolean {
  const art = nurLesen(discover.antworten)[wer]?.[wen]?.art
  return art === 'ja' || art === 'sehr'
}
