import { neueBilduhr } from '@/media/vollbild/bilduhr'
import type { GanzeStory } from '../ganz'
import { anfangIn, eigeneLaufende, leuteAus, schritt, spielzeit } from './ablauf'
import { gesteVon } from './geste'

const story = (mit: Partial<GanzeStory> = {}): GanzeStory => ({ id: '1', overlay: {}, ...mit })

test.each([
  ['[{"user_id":"a"},{"user_id":"b","stumm":true}]', 'b', ['a', 'b'], 1],
  ['[{"user_id":"a"},null,7]', 'x', ['a'], 0],
  ['[]', 'x', ['x'], 0],
  ['{"a":1}', 'x', ['x'], 0],
  ['kaputt', 'ich', ['ich'], 0],
  [undefined, 'x', ['x'], 0],
])('the list %s opened for %s plays %j from %i', (reihe, user, wer, ab) => {
  const gelesen = leuteAus(reihe, user)
  expect([gelesen.leute.map(({ user_id }) => user_id), gelesen.ab]).toEqual([wer, ab])
})

test('of the member’s own stories those that are over are left out, and the oldest comes first', () => {
  const nun = Date.parse('2026-01-02T10:00:00Z')
  const alle = [
    story({ id: 'neu', expires_at: '2026-01-02 10:00:01' }),
    story({ id: 'vorbei', expires_at: '2026-01-02 09:59:59' }),
    story({ id: 'bleibt' }),
  ]
  expect(eigeneLaufende(alle, nun).map(({ id }) => id)).toEqual(['bleibt', 'neu'])
})

test.each([
  [[true, true, false], 2],
  [[true, true], 0],
  [[undefined], 0],
])('with %j seen the stories begin at %i', (gesehen, ab) =>
  expect(anfangIn(gesehen.map((eine) => story({ gesehen: eine })))).toBe(ab),
)

const text = (zeichen: number) => ({ overlay: { textstatus: { text: 'a'.repeat(zeichen) } } })

test.each<[Partial<GanzeStory>, boolean, number]>([
  [{}, false, 5000],
  [text(100), false, 9000],
  [text(200), false, 12_000],
  [{ art: 'video', dauer: 12.4 }, false, 12_400],
  [{ art: 'video', dauer: 90 }, false, 60_000],
  [{ art: 'video' }, false, 5000],
  [{ art: 'video', dauer: 12 }, true, 5000],
  [{ art: 'video', dauer: 12, status: 'review' }, false, 5000],
])('%j (shown as a picture: %s) lasts %i ms', (mit, standbild, ms) =>
  expect(spielzeit(story(mit), standbild)).toBe(ms),
)

test.each([
  [1, 0, 0, { story: 1 }],
  [1, 0, 2, { person: 1 }],
  [1, 1, 2, 'zu'],
  [-1, 1, 0, { person: 0 }],
  [-1, 0, 0, 'anfang'],
] as const)('a step by %i from person %i, story %i leads to %j', (d, person, eine, ziel) =>
  expect(schritt(d, { person, story: eine, leute: 2, stories: 3 })).toEqual(ziel),
)

test.each([
  [{ dx: -70, dy: 20 }, 'naechste'],
  [{ dx: 70, dy: 20, gehalten: true }, 'vorige'],
  [{ dx: 20, dy: 95 }, 'zu'],
  [{ dx: -50, dy: 20 }, 'weiter'],
  [{ dx: 0, dy: -200 }, 'weiter'],
  [{ gehalten: true }, 'losgelassen'],
  [{ x: 0.29 }, 'zurueck'],
  [{ dx: -200, zoom: true }, 'zoom'],
  [{ schrieb: true }, 'genug'],
  [{ dx: -70, schrieb: true }, 'naechste'],
] as const)('a touch %j is "%s"', (wie, geste) =>
  expect(gesteVon({ dx: 0, dy: 0, zoom: false, gehalten: false, schrieb: false, x: 0.5, ...wie })).toBe(
    geste,
  ),
)

test('after a pause a story gets the rest of its time, and never passes unseen', () => {
  jest.useFakeTimers()
  const fertig = jest.fn()
  const uhr = neueBilduhr(fertig)
  const zeigen = (laeuft: boolean) => uhr.zeigen('a', 5000, laeuft)
  zeigen(true)
  jest.advanceTimersByTime(2000)
  zeigen(false)
  jest.advanceTimersByTime(60_000)
  zeigen(true)
  jest.advanceTimersByTime(2999)
  expect(fertig).not.toHaveBeenCalled()
  zeigen(false)
  zeigen(true)
  jest.advanceTimersByTime(199)
  expect(fertig).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(fertig).toHaveBeenCalledTimes(1)
  uhr.zeigen('b', 5000, true)
  jest.advanceTimersByTime(4000)
  uhr.vonVorn()
  jest.advanceTimersByTime(4999)
  expect(fertig).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
