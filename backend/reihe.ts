import { zuOft } from './bremsen'

/** Of one caller: more than any album holds. */
const WARTENDE = 100

/**
 * For work that takes long: so much of it at once, and one piece of each caller, in turns. However many calls one of
 * them sends, the next caller waits for a single one.
 */
export function reihe(plaetze: number) {
  const anDerArbeit = new Set<string>()
  const wartende = new Map<string, (() => void)[]>()

  function weiter(): void {
    for (const [wer, seine] of wartende) {
      if (anDerArbeit.size >= plaetze) return
      if (anDerArbeit.has(wer)) continue
      const los = seine.shift()
      if (!seine.length) wartende.delete(wer)
      anDerArbeit.add(wer)
      los?.()
    }
  }

  return async <T>(wer: string, tun: () => Promise<T>): Promise<T> => {
    const seine = wartende.get(wer) ?? []
    if (seine.length >= WARTENDE) throw zuOft()
    await new Promise<void>((los) => {
      wartende.set(wer, [...seine, los])
      weiter()
    })
    try {
      return await tun()
    } finally {
      anDerArbeit.delete(wer)
      // What else they have sent comes behind all others.
      const seine = wartende.get(wer)
      wartende.delete(wer)
      if (seine) wartende.set(wer, seine)
      weiter()
    }
  }
}
