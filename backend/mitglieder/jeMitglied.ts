import { hoererVon, nurLesen } from '../lager/beobachten'
import { tagUm } from '../tage'
import type { Zustand } from '../zustand'

/** What members say and choose for themselves. */
export type Eigenes = Pick<Zustand, 'mitglieder' | 'profile'> & { rooms: Pick<Zustand['rooms'], 'themen'> }

/**
 * Keeps what follows from this alone, for each member until theirs changes or a new day begins: whoever looks through
 * everybody asks for it thousands of times.
 */
export function jeMitglied<T>(folgern: (eigenes: Eigenes, wer: string) => T) {
  const gemerkt = new WeakMap<Eigenes, { tag: string; werte: Map<string, T> }>()

  function anlegen(eigenes: Eigenes) {
    const neu = { tag: '', werte: new Map<string, T>() }
    for (const tabelle of [eigenes.mitglieder, eigenes.profile, eigenes.rooms.themen]) {
      hoererVon(nurLesen(tabelle)).add((wer) => neu.werte.delete(wer))
    }
    gemerkt.set(eigenes, neu)
    return neu
  }

  return (eigenes: Eigenes, wer: string): T => {
    const stand = gemerkt.get(eigenes) ?? anlegen(eigenes)
    const { werte } = stand
    const heute = tagUm()
    if (stand.tag !== heute) werte.clear()
    stand.tag = heute
    const schon = werte.get(wer)
    if (schon !== undefined) return schon
    const wert = folgern(eigenes, wer)
    werte.set(wer, wert)
    return wert
  }
}
