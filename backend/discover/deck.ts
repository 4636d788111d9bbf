import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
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

const gern = (antwort: NurLesbar<Antwort> | undefined): boolean =>
  antwort?.art === 'ja' || antwort?.art === 'sehr'

/** One likes the other. */
export const mag = ({ discover }: Zustand, wer: string, wen: string): boolean =>
  gern(nurLesen(discover.antworten)[wer]?.[wen])

const nachGemochtem = verzeichnis<Record<string, Antwort>>((antworten) =>
  Object.keys(antworten).filter((wen) => gern(antworten[wen])),
)

/** Who likes the member, with what they have answered. */
export const verehrer = ({ discover }: Zustand, wen: string) =>
  nachGemochtem(discover.antworten, wen).flatMap(([id, { [wen]: antwort }]) =>
    antwort ? [{ id, antwort }] : [],
  )
