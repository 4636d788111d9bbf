import { aufKarte, aufPunkt, ausschnitt, grenzen, type KartenAnsicht } from './ansicht'
import { haufen } from './haufen'
import { kacheln, kachelnMitRand } from './kacheln'
import { anhalten, dehnen, mitte } from './kamera'
import { weltPunkt, weltPx } from './projektion'
import { striche } from './striche'

const BERN = { lat: 46.948, lon: 7.4474 }
const SCHWEIZ = [
  { lat: 47.81, lon: 5.96 },
  { lat: 45.82, lon: 10.49 },
]
const ansicht = (mit: Partial<KartenAnsicht>): KartenAnsicht => ({
  z: 1,
  ox: 0,
  oy: 0,
  breite: 300,
  hoehe: 200,
  ...mit,
})

test('a place and its pixel lead to each other, up to the edge of the world', () => {
  const { x, y } = weltPx(BERN.lat, BERN.lon, 12)
  expect(weltPunkt(x, y, 12).lat).toBeCloseTo(BERN.lat, 9)
  expect(weltPunkt(x, y, 12).lon).toBeCloseTo(BERN.lon, 9)
  expect(weltPx(0, 0, 0)).toEqual({ x: 128, y: 128 })
  expect(weltPx(90, 0, 0).y).toBeCloseTo(0.00024, 5)
})

test.each([
  ['no place', [], 360, 420, undefined],
  ['nothing that is a place', [{ lat: Number.NaN, lon: 7 }], 360, 420, undefined],
  ['no width yet', [BERN], 0, 420, undefined],
  ['one place', [BERN], 360, 420, 13],
  ['one place in a map lower than its margins', [BERN], 360, 40, 5],
  ['a country', SCHWEIZ, 360, 420, 6],
])('the first view of %s', (_, punkte, breite, hoehe, z) => {
  const gezeigt = ausschnitt(punkte, breite, hoehe)
  expect(gezeigt?.z).toBe(z)
  if (gezeigt && punkte.length === 1) expect(aufKarte(gezeigt, BERN)).toEqual({ x: breite / 2, y: hoehe / 2 })
})

test('tiles repeat across the date line, and end above the world', () => {
  expect(kacheln(ansicht({ ox: -100, oy: -50 })).map(({ x, y, links, oben }) => [x, y, links, oben])).toEqual(
    [
      [1, 0, -156, 50],
      [0, 0, 100, 50],
    ],
  )
  expect(kachelnMitRand(ansicht({ z: 8, ox: 5120, oy: 5120, breite: 256, hoehe: 256 }))).toHaveLength(9)
})

test('fingers stretch the map about the place below them, and it rests on a whole level', () => {
  const stelle = { x: 300, y: 40 }
  const vorher = mitte(aufPunkt(BERN, 10, 360, 420))
  const nachher = dehnen(vorher, 10.8, stelle.x - 180, stelle.y - 210)
  const unter = (kamera: typeof vorher) => {
    const welt = 256 * 2 ** kamera.z
    return [kamera.x + (stelle.x - 180) / welt, kamera.y + (stelle.y - 210) / welt]
  }
  expect(unter(nachher)[0]).toBeCloseTo(unter(vorher)[0] ?? 0, 12)
  expect(unter(nachher)[1]).toBeCloseTo(unter(vorher)[1] ?? 0, 12)
  expect(anhalten(nachher, 360, 420).z).toBe(11)
  expect(dehnen(vorher, 40, 0, 0).z).toBe(15.5)
  expect(anhalten(dehnen(vorher, 40, 0, 0), 360, 420).z).toBe(15)
  // Drawn beyond the north pole, the edge of the world stays in the middle.
  expect(anhalten({ x: 0.5, y: -0.2, z: 3 }, 360, 420).oy).toBe(-210)
})

test('a view across the date line goes from east to west; one wider than the world has all of it', () => {
  const { w, e } = grenzen(aufPunkt({ lat: 0, lon: 180 }, 5, 360, 420))
  expect([w > 150, e < -150]).toEqual([true, true])
  expect(grenzen(ansicht({ z: 0, breite: 600 }))).toMatchObject({ w: -180, e: 180 })
})

test('who is close together is one pin until the map comes near', () => {
  const punkte = [BERN, { lat: 46.95, lon: 7.45 }, { lat: 47.37, lon: 8.54 }]
  expect(haufen(punkte, 8).map(({ glieder }) => glieder.length)).toEqual([2, 1])
  expect(haufen(punkte, 15)).toHaveLength(3)
  expect(haufen([BERN], 8)[0]).toEqual({ ...BERN, glieder: [BERN] })
})

test.each([
  [1, 0],
  [151, 150],
  [152, 76],
])('a way of %i points has %i pieces', (n, stuecke) => {
  const weg = Array.from({ length: n }, (_, i) => ({ lat: 47, lon: 7 + i / 100 }))
  const gezeichnet = striche(aufPunkt(BERN, 12, 360, 420), weg)
  expect(gezeichnet).toHaveLength(stuecke)
  for (const { grad } of gezeichnet) expect(grad).toBeCloseTo(0, 6)
})
