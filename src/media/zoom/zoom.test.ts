import { doppeltipp, klemmen, NULL_ZOOM, pinch, schieben, schliessen, umPunkt } from './zoom'

const box = { breite: 300, hoehe: 400 }
const mitte = { x: 0, y: 0 }

test('no gap opens at the edges, and no scale leaves its bounds', () => {
  expect(klemmen({ s: 2, tx: 999, ty: -999 }, box)).toEqual({ s: 2, tx: 150, ty: -200 })
  expect(klemmen({ s: 9, tx: 0, ty: 0 }, box).s).toBe(4)
  expect(klemmen({ s: 0.3, tx: 50, ty: 50 }, box)).toEqual(NULL_ZOOM)
})

test('what lies under the finger stays there', () => {
  const punkt = { x: 40, y: -30 }
  const { s, tx, ty } = umPunkt({ s: 2, tx: 10, ty: 20 }, 3, punkt, box)
  expect([(punkt.x - tx) / s, (punkt.y - ty) / s]).toEqual([15, -25])
})

test('two fingers zoom about their middle and carry the picture along', () => {
  const start = { s: 2, tx: 0, ty: 0 }
  const weiter = { abstand: 150, mitte: { x: 20, y: 10 } }
  expect(pinch(start, { abstand: 100, mitte }, weiter, box)).toEqual({ s: 3, tx: 20, ty: 10 })
  expect(pinch(start, { abstand: 0, mitte }, { abstand: 1, mitte }, box).s).toBe(2)
})

test('a pan stops where the edges meet', () => {
  expect(schieben({ s: 2, tx: 140, ty: 0 }, 50, 30, box)).toEqual({ s: 2, tx: 150, ty: 30 })
})

test.each([
  [1, 2.5],
  [1.03, 2.5],
  [3, 1],
])('a double tap at %d leads to %d', (s, ziel) => {
  expect(doppeltipp({ s, tx: 0, ty: 0 }, mitte, box).s).toBe(ziel)
})

test.each([
  [0, 130, 0, true],
  [0, 50, 1.5, true],
  [0, 50, 0.2, false],
  [250, 200, 0, false],
])('a pull by %d, %d at speed %d closes: %s', (dx, dy, vy, zu) => {
  expect(schliessen(NULL_ZOOM, dx, dy, vy)).toBe(zu)
  expect(schliessen({ s: 2, tx: 0, ty: 0 }, dx, dy, vy)).toBe(false)
})
