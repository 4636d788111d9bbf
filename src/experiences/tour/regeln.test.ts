import { wegText } from './regeln'

test.each([
  [
    { modus: 'wandern', km: 12.4, dauer_min: 125, aufstieg_m: 400 },
    '🥾 12.4 km · ⏱ 2 h 05 · ↗ 400 m Aufstieg',
  ],
  [{ modus: 'velo', km: 3 }, '🚲 3 km'],
  [{ modus: 'wandern' }, ''],
])('the way %j in one line', (weg, worte) => {
  expect(wegText({ voll: true, luftlinie: true, etappen: [], ...weg } as never)).toBe(worte)
})
