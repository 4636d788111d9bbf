import type { Nahe } from '../typen'

/** The rings' radii, as parts of the view's side. */
export const RADIEN = [0.19, 0.33, 0.47] as const

interface Platz {
  person: Nahe
  /** The middle of the picture. */
  x: number
  y: number
}

export const bildgroesse = (seite: number): number => (seite < 360 ? 40 : 48)

/**
 * Where each person is drawn: turned on from their own direction by their place among those on the ring. Where two
 * would still hide each other, all of that ring stand at the same distance from the first on.
 */
export function plaetze(personen: readonly Nahe[], seite: number): Platz[] {
  const bild = bildgroesse(seite)
  const lagen = new Map<string, { winkel: number; radius: number }>()
  RADIEN.forEach((anteil, i) => {
    const radius = anteil * seite
    const ring = personen.filter((einer) => einer.ring === i + 1).sort((a, b) => a.winkel - b.winkel)
    const schritt = 360 / Math.max(1, ring.length)
    const winkel = ring.map((einer, j) => (einer.winkel + j * schritt) % 360)
    const eng = naechste(winkel) < abstand(bild, radius)
    ring.forEach(({ user_id }, j) => {
      lagen.set(user_id, { radius, winkel: eng ? ((winkel[0] ?? 0) + j * schritt) % 360 : (winkel[j] ?? 0) })
    })
  })
  return personen.flatMap((person) => {
    const lage = lagen.get(person.user_id)
    if (!lage) return []
    const bogen = (lage.winkel * Math.PI) / 180
    return [
      { person, x: seite / 2 + Math.cos(bogen) * lage.radius, y: seite / 2 + Math.sin(bogen) * lage.radius },
    ]
  })
}

/** The degrees between two on a ring whose pictures just touch. */
const abstand = (bild: number, radius: number): number =>
  (2 * Math.asin(Math.min(1, bild / (2 * radius))) * 180) / Math.PI

function naechste(winkel: readonly number[]): number {
  const reihe = [...winkel].sort((a, b) => a - b)
  const [erster = 0] = reihe
  return Math.min(
    360,
    ...reihe.map((einer, i) => (i + 1 < reihe.length ? (reihe[i + 1] ?? 0) : erster + 360) - einer),
  )
}
