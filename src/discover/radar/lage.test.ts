import type { Nahe } from '../typen'
import { bildgroesse, plaetze } from './lage'

const nahe = (winkel: number, i: number, ring = 2) => ({ user_id: `p${i}`, winkel, ring }) as Nahe

/** The directions in which people are drawn, in the order in which they came. */
const richtungen = (winkel: number[], seite = 400) =>
  plaetze(
    winkel.map((einer, i) => nahe(einer, i)),
    seite,
  ).map(({ x, y }) => Math.round((Math.atan2(y - seite / 2, x - seite / 2) * 180) / Math.PI + 360) % 360)

test.each([
  ['one keeps the direction', [77], [77]],
  ['two close ones part', [10, 20], [10, 200]],
  ['three are turned on by their place', [300, 10, 100], [180, 10, 220]],
  ['two who would meet stand evenly', [0, 180], [0, 180]],
])('%s', (_, winkel, gezeichnet) => expect(richtungen(winkel)).toEqual(gezeichnet))

test.each([
  [284, 6, 1],
  [284, 10, 2],
  [344, 14, 3],
])('on a radar of %i points %i people on ring %i never hide each other', (seite, anzahl, ring) => {
  for (let mal = 0; mal < 50; mal++) {
    const personen = Array.from({ length: anzahl }, (_, i) => nahe((i * i * 37 * (mal + 1)) % 360, i, ring))
    const orte = plaetze(personen, seite)
    for (const a of orte) {
      for (const b of orte) {
        if (a !== b)
          expect(Math.hypot(a.x - b.x, a.y - b.y)).toBeGreaterThanOrEqual(bildgroesse(seite) - 0.01)
      }
    }
  }
})
