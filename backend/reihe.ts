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
 * turns as one while others wait too, and the last place is kept for another address.
 */
export function reihe(plaetze: number, jeder = 1) {
  /** By caller, and by internet address. */
  const anDerArbeit = new Map<string, number>()
  const amAnschluss = new Map<string, number>()
  /** By internet address, then by caller. */
  const wartende = new Map<string, Map<string, Rufer>>()
  let arbeiten = 0
  let warten = 0

  const alle = () => wartende.values().flatMap((dort) => dort.values())
  const darf = ({ von, wer }: Rufer) =>
    (anDerArbeit.get(wer) ?? 0) < jeder && (arbeiten < plaetze - 1 || !amAnschluss.has(von))

  function weiter(): void {
    while (warten && arbeiten < plaetze) {
      const naechster = alle().find(darf)
      if (!naechster) return
      arbeiten++
      zaehlen(anDerArbeit, naechster.wer, 1)
      zaehlen(amAnschluss, naechster.von, 1)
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

  /** Without a call it takes the name of whoever it is done for, and their address where that is known. */
  return async <T>(c: Ruf | string, tun: () => Promise<T>, dort?: string): Promise<T> => {
    const [von, wer] = typeof c === 'string' ? [dort ?? c, c] : [anschluss(c), rufer(c)]
    await anstellen(von, wer)
    try {
      return await tun()
    } finally {
      arbeiten--
      zaehlen(anDerArbeit, wer, -1)
      zaehlen(amAnschluss, von, -1)
      hintenAn(von, wer)
      weiter()
    }
  }
}

function zaehlen(zaehler: Map<string, number>, was: string, dazu: 1 | -1): void {
  const n = (zaehler.get(was) ?? 0) + dazu
  if (n) zaehler.set(was, n)
  else zaehler.delete(was)
}
