import { anteil, istTipp, statusmass } from './masse'

test.each([
  [50, 38, 46],
  [51, 30, 38],
  [140, 30, 38],
  [141, 23, 30],
  [300, 23, 30],
  [301, 18, 24],
])('a status of %i characters is written at %i/%i', (laenge, fontSize, lineHeight) =>
  expect(statusmass('a'.repeat(laenge))).toEqual({ fontSize, lineHeight }),
)

test.each([
  [
    [1, 1, 1],
    [33, 33, 33],
  ],
  [[3], [100, 0, 0]],
  [
    [0, 0, 0],
    [undefined, undefined, undefined],
  ],
  [undefined, [undefined, undefined, undefined]],
])('votes %j are shares of %j', (ergebnis, anteile) =>
  expect([0, 1, 2].map((antwort) => anteil(ergebnis, antwort))).toEqual(anteile),
)

test.each([
  [3, -3, true],
  [4, 0, false],
  [0, -4, false],
])('a touch that ends %i/%i from its start is a tap: %p', (dx, dy, tipp) =>
  expect(istTipp(dx, dy)).toBe(tipp),
)
