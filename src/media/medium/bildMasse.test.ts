import { bildMasse } from './bildMasse'

const fenster = { width: 400, height: 800 }

test.each([
  ['without a size', {}, { w: 294, h: 221 }],
  ['very tall', { width: 100, height: 900 }, { w: 294, h: 480 }],
  ['very wide', { width: 900, height: 100 }, { w: 294, h: 147 }],
])('%s', (_, medium, masse) => expect(bildMasse(medium, fenster)).toEqual(masse))

test('a cell is a square, and no picture outgrows a wide window', () => {
  expect(bildMasse({}, fenster, true)).toEqual({ w: 145, h: 145 })
  expect(bildMasse({}, { width: 1400, height: 900 }).w).toBe(330)
})
