import { hoerbar, lautstaerke } from './lautstaerke'

test.each([
  [3, -57, true],
  [3, -58, false],
  [0.8, -10, false],
  [1, 4, true],
  [3, -160, false],
])('%d seconds at most %d decibels loud can be heard: %p', (sekunden, spitze, gehoert) => {
  expect(hoerbar({ sekunden, spitze })).toBe(gehoert)
})

test('the level stays between 0 and 1', () => {
  expect([-160, -60, -30, 0, 4].map(lautstaerke)).toEqual([0, 0, 0.5, 1, 1])
})
