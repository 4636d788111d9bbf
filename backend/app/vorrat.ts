import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'

/** Of one caller. What is lost on the way comes again within seconds, or as the first after hours out of reach. */
const ANTWORTEN = 50
const ZEICHEN = 500_000
const ZEICHEN_ALLER = 100_000_000

/**
 * Ends what is kept of replies, for each caller by itself: the newest stay, however many calls the others send. To be
 * told of each reply that was added.
 */
export function vorrat({ betrieb }: Zustand) {
  const { antworten, kurzeAntworten } = betrieb
  /** By caller: how long which replies are, the oldest first. */
  let je = new Map<string, Map<string, number>>()
  let stand: number | undefined

  function merken(ruf: string, { wer, inhalt }: { wer: string; inhalt: string }): Map<string, number> {
    const seine = je.get(wer) ?? new Map<string, number>()
    je.set(wer, seine.set(ruf, inhalt.length))
    return seine
  }

  function kuerzen(seine: Map<string, number>): void {
    const platz = Math.min(ZEICHEN, ZEICHEN_ALLER / je.size)
    let summe = [...seine.values()].reduce((a, b) => a + b, 0)
    for (const [ruf, laenge] of seine) {
      if (seine.size === 1 || (seine.size <= ANTWORTEN && summe <= platz)) return
      seine.delete(ruf)
      summe -= laenge
      delete antworten[ruf]
      delete kurzeAntworten[ruf]
    }
  }

  return (ruf: string, antwort: { wer: string; inhalt: string }): void => {
    kuerzen(merken(ruf, antwort))
    if (stand === betrieb.aufgeraeumt) return
    // What had run out is gone by now, and more callers may share the room.
    stand = betrieb.aufgeraeumt
    je = new Map()
    for (const tabelle of [antworten, kurzeAntworten])
      for (const [id, eine] of Object.entries(nurLesen(tabelle))) merken(id, { ...eine, wer: eine.wer || id })
    for (const seine of je.values()) kuerzen(seine)
  }
}
