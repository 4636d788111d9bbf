import type { Stueck } from './stuecke'

export const RATE = 32_000

/** The deep A. */
const GRUNDTON = 55
const RUNDEN = 2

const hertz = (note: number): number => GRUNDTON * 2 ** (note / 12)

/** Plays a piece: its samples as 16 bits, so long that it begins anew without a break. */
export function klang({ tempo, akkorde, zupfen, laut }: Stueck): Buffer {
  const halb = Math.round((RATE * 30) / tempo)
  const takt = halb * zupfen.length
  const alles = new Float32Array(takt * akkorde.length * RUNDEN)

  // What still sounds at the end goes on at the beginning.
  const spielen = (ab: number, dauer: number, probe: (zeit: number) => number) => {
    for (let i = 0; i < dauer; i++) {
      const ort = (ab + i) % alles.length
      alles[ort] = (alles[ort] ?? 0) + probe(i / RATE)
    }
  }

  for (let nr = 0; nr < akkorde.length * RUNDEN; nr++) {
    const akkord = akkorde[nr % akkorde.length] ?? []
    const ab = nr * takt
    const lang = takt / RATE
    for (const note of akkord) flaeche(hertz(note + 12), lang, laut.flaeche / akkord.length)
    zupfen.forEach((stelle, i) => {
      const note = stelle === undefined ? undefined : akkord[stelle]
      if (note !== undefined) saite(ab + i * halb, hertz(note + 24), laut.zupfen)
      if (laut.trommel && i % 2 === 0) schlag(ab + i * halb, i % 4 === 0)
    })

    function flaeche(f: number, dauer: number, wie: number) {
      const ganz = dauer + 0.6
      spielen(ab, Math.round(ganz * RATE), (zeit) => {
        const huelle = Math.min(1, zeit / 0.5, (ganz - zeit) / 0.6)
        const welle = Math.sin(2 * Math.PI * f * zeit) + 0.5 * Math.sin(2 * Math.PI * f * 1.004 * zeit)
        return welle * huelle * wie
      })
    }
  }

  function saite(ab: number, f: number, wie: number) {
    spielen(ab, RATE, (zeit) => {
      const teiltoene = [1, 2, 3].reduce(
        (summe, n) => summe + (Math.sin(2 * Math.PI * f * n * zeit) * Math.exp(-zeit * 4 * n)) / n,
        0,
      )
      return teiltoene * Math.min(1, zeit / 0.004) * Math.min(1, (1 - zeit) / 0.1) * wie
    })
  }

  function schlag(ab: number, tief: boolean) {
    spielen(ab, RATE / 4, (zeit) => {
      if (tief)
        return (
          Math.sin(2 * Math.PI * (46 * zeit - 3 * Math.exp(-zeit * 30))) * Math.exp(-zeit * 14) * laut.trommel
        )
      // Hiss, the same at every start.
      const rauschen = Math.sin(zeit * RATE * 12.9898) * 43758.5453
      return (rauschen - Math.floor(rauschen) - 0.5) * Math.exp(-zeit * 40) * laut.trommel * 0.5
    })
  }

  const spitze = alles.reduce((bisher, probe) => Math.max(bisher, Math.abs(probe)), 0)
  return Buffer.from(Int16Array.from(alles, (probe) => (probe / spitze) * 26_000).buffer)
}
