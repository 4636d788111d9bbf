import { grenzen } from './grenzen'

const leistung = { id: 'a', titel: 'A' }

test.each([
  [1, {}, { min: 1, max: 1, anfang: 1 }],
  [9, {}, { min: 1, max: 9, anfang: 2 }],
  [3, { personen_min: 4 }, { min: 3, max: 3, anfang: 3 }],
  [90, { personen_min: 4 }, { min: 4, max: 60, anfang: 4 }],
  [9, { personen_max: 1 }, { min: 1, max: 1, anfang: 1 }],
])('%d free places and an offer for %j', (frei, mit, erwartet) =>
  expect(grenzen({ frei }, { ...leistung, ...mit })).toEqual(erwartet),
)
