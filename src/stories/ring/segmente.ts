const STRICHE = 84
/** From a segment's border, in dashes: the gap between two. */
const LUECKE = 0.9

interface Strich {
  /** Where its middle lies in the square. */
  x: number
  y: number
  /** It lies along the circle. */
  drehung: string
  farbe: 'linie' | 'korall' | 'violett'
}

const zahl = (wert: unknown, sonst: number) => Number(wert) || sonst

/** How many segments a ring has, one a story, and how many of the last are new. */
export function anteile(anzahl: unknown, ungesehen: unknown): { n: number; neu: number } {
  const n = Math.min(30, Math.max(1, zahl(anzahl, 1)))
  return { n, neu: Math.min(n, Math.max(0, zahl(ungesehen, 0))) }
}

/** The dashes of such a ring, clockwise from the top. */
export function striche(groesse: number, { n, neu }: { n: number; neu: number }): Strich[] {
  const jeTeil = STRICHE / n
  const mitLuecken = n > 1 && jeTeil >= 4
  const radius = groesse / 2 - 2
  return Array.from({ length: STRICHE }, (_, k) => (k + 0.5) / STRICHE).flatMap((stelle) => {
    const teil = Math.floor(stelle * n)
    const darin = (stelle * n - teil) * jeTeil
    if (mitLuecken && (darin < LUECKE || jeTeil - darin < LUECKE)) return []
    const winkel = 2 * Math.PI * stelle - Math.PI / 2
    const neuer = teil % 2 ? 'violett' : 'korall'
    return {
      x: groesse / 2 + radius * Math.cos(winkel),
      y: groesse / 2 + radius * Math.sin(winkel),
      drehung: `${winkel + Math.PI / 2}rad`,
      farbe: teil < n - neu ? 'linie' : neuer,
    }
  })
}
