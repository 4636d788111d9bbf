import { type Kartenart, naechstesFoto, wurf } from './wurf'

const FENSTER = { width: 500, height: 800 }

test.each<[Kartenart, number, number, object | undefined]>([
  ['person', 111, 40, { art: 'ja', x: 700, y: 40 }],
  ['person', -111, -500, { art: 'nein', x: -700, y: -500 }],
  ['event', 89, -131, { art: 'sehr', x: 0, y: -800 }],
  ['person', 110, 0, undefined],
  ['person', -110, 0, undefined],
  ['event', 0, -130, undefined],
  ['person', 100, -200, undefined],
  ['betrieb', 100, -200, { art: 'sehr', x: 0, y: -800 }],
  ['person', 0, 400, undefined],
])('a %s let go at %i, %i', (karte, dx, dy, flug) => expect(wurf(karte, dx, dy, FENSTER)).toEqual(flug))

test.each([
  [0.1, 0, 3, 2],
  [0.9, 2, 3, 0],
  [0.5, 0, 3, undefined],
  [0.3, 1, 3, undefined],
  [0.1, 0, 1, undefined],
])('a tap at %f on photo %i of %i', (stelle, foto, anzahl, neues) =>
  expect(naechstesFoto(stelle, foto, anzahl)).toBe(neues),
)
