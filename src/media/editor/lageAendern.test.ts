import { amGriff, gewendet, lookSchritt, verschoben } from './lageAendern'

test.each([
  [190, -170],
  [180, -180],
  [-190, 170],
  [12.34, 12.3],
])('%d degrees are %d', (grad, wert) => expect(gewendet(grad)).toBe(wert))

test('the grip turns and stretches about the middle, within bounds', () => {
  const lage = { x: 0.5, y: 0.5, groesse: 1, drehung: 170 }
  expect(amGriff(lage, [10, 0], [0, 20])).toMatchObject({ groesse: 2, drehung: -100 })
  expect(amGriff(lage, [10, 0], [900, 0]).groesse).toBe(4)
  expect(amGriff(lage, [10, 0], [1, 0]).groesse).toBe(0.3)
})

test.each([
  [-41, 25, 1],
  [41, 25, -1],
  [41, 30, 0],
  [40, 0, 0],
])('a swipe by %d, %d leads %d on', (dx, dy, schritt) => expect(lookSchritt(dx, dy)).toBe(schritt))

test.each([
  [30, -40, 0.6, 0.4],
  [900, 900, 0.95, 0.95],
  [-900, -900, 0.05, 0.05],
])('a drag by %d, %d leads to %d, %d', (dx, dy, x, y) =>
  expect(verschoben({ x: 0.5, y: 0.5 }, dx, dy, { w: 300, h: 400 }, 0.05)).toEqual({ x, y }),
)
