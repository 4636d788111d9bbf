import { amGriff, gewendet, lookSchritt } from './lageAendern'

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
