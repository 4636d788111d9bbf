import { anschluss, rufer, zuOft } from './bremsen'
import type { Ruf } from './umgebung'

/** Of one caller: more than any album holds, or any screen asks for. */
const WARTENDE = 300

/** Who waits takes memory too. */
const WARTENDE_ALLER = 10_000

interface Rufer {
  von: string
  wer: string
  wartend: { los: () => void; abweisen: (grund: Error) => void }[]
}

/**
 * For work that takes long: so much of it at once, and so many pieces of each caller (`jeder`), in turns. However many
 * calls one of them sends, the next caller waits for a single one. All accounts behind one internet address have their
 * turns as one while others wait too.
 */
export function reihe(plaetze: number, jeder = 1) {
  const anDerArbeit = new Map<string, number>()
  /** By internet address, then by caller. */
  const wartende = new Map<string, Map<string, Rufer>>()
  let arbeiten = 0
  let warten = 0

  const alle = () => wartende.values().flatMap((dort) => dort.values())
  const arbeitet = (wer: string) => anDerArbeit.get(wer) ?? 0

  function weiter(): void {
    while (warten && arbeiten < plaetze) {
      const naechster = alle().find(({ wer }) => arbeitet(wer) < jeder)
      if (!naechster) return
      arbeiten++
      anDerArbeit.set(naechster.wer, arbeitet(naechster.wer) + 1)
      entnehmen(naechster)?.los()
    }
  }

  function entnehmen({ von, wer, wartend }: Rufer) {
    const erster = wartend.shift()
    warten--
    hintenAn(von, wer)
    return erster
  }

  /** What else waits of this caller, and at this address, comes behind all others. */
  function hintenAn(von: string, wer: string): void {
    const dort = wartende.get(von)
    const einer = dort?.get(wer)
    if (!dort || !einer) return
    wartende.delete(von)
    dort.delete(wer)
    if (einer.wartend.length) dort.set(wer, einer)
    if (dort.size) wartende.set(von, dort)
  }

  function anstellen(von: string, wer: string): Promise<void> {
    const dort = wartende.get(von) ?? new Map<string, Rufer>()
    const einer: Rufer = dort.get(wer) ?? { von, wer, wartend: [] }
    if (einer.wartend.length >= WARTENDE) throw zuOft()
    return new Promise((los, abweisen) => {
      einer.wartend.push({ los, abweisen })
      wartende.set(von, dort.set(wer, einer))
      warten++
      // Whoever has sent most makes room.
      if (warten > WARTENDE_ALLER) {
        const meiste = alle().reduce((a, b) => (b.wartend.length > a.wartend.length ? b : a))
        entnehmen(meiste)?.abweisen(zuOft())
      }
      weiter()
    })
  }

  return async <T>(c: Ruf | string, tun: () => Promise<T>): Promise<T> => {
    const [von, wer] = typeof c === 'string' ? [c, c] : [anschluss(c), rufer(c)]
    await anstellen(von, wer)
    try {
      return await tun()
    } finally {
      arbeiten--
      if (arbeitet(wer) > 1) anDerArbeit.set(wer, arbeitet(wer) - 1)
      else anDerArbeit.delete(wer)
      hintenAn(von, wer)
      weiter()
    }
  }
}
