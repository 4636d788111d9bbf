import { laengen, naechste, wischVon } from './gesten'

test.each([
  [80, 50, 'rechts'],
  [80, 70, undefined],
  [-71, 0, 'links'],
  [70, 0, undefined],
  [50, -80, 'oben'],
  [0, 200, undefined],
])('a finger that goes %d across and %d down sweeps %p', (dx, dy, wohin) => {
  expect(wischVon(dx, dy)).toBe(wohin)
})

test.each([
  [10, [0]],
  [45, [10, 30, 0]],
  [60, [10, 30, 60, 0]],
])('of at most %d seconds the choice is %j', (max, reihe) => {
  const alle = laengen(max)
  let jetzt = 0
  expect(reihe.map(() => (jetzt = naechste(alle, jetzt)))).toEqual(reihe)
})
