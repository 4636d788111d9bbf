import { prozent } from './kriterium'
import { tage } from './tage'
import type { KalenderEintrag } from './typen'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 10, 5, 15) })
})
afterEach(() => {
  jest.useRealTimers()
})

const eintrag = (id: string, start: string, mit: Partial<KalenderEintrag> = {}): KalenderEintrag => ({
  id,
  start,
  gruppe: 'webinare',
  ganztag: false,
  titel: id,
  link: '/meeting/app',
  ...mit,
})

test('what is today stays all day, an all-day entry keeps its day, and groups can be left out', () => {
  const vorhin = new Date(2026, 10, 5, 0, 30).toISOString()
  const gestern = new Date(2026, 10, 4, 23, 30).toISOString()
  const alle = [
    eintrag('später', new Date(2026, 10, 9, 9).toISOString()),
    eintrag('vorhin', vorhin),
    eintrag('gestern', gestern),
    eintrag('ganz', '2026-11-05', { ganztag: true, gruppe: 'incentives' }),
    eintrag('vorbei', '2026-11-04T22:00:00', { ganztag: true }),
  ]
  const ids = (gruppen: Parameters<typeof tage>[1]) =>
    tage(alle, gruppen).map(([tag, darin]) => [tag, ...darin.map(({ id }) => id)].join(' '))
  expect(ids(['webinare', 'incentives'])).toEqual(['2026-11-05 vorhin ganz', '2026-11-09 später'])
  expect(ids(['webinare'])).toEqual(['2026-11-05 vorhin', '2026-11-09 später'])
  expect(ids([])).toEqual([])
})

test.each([
  [0, 0, 0],
  [1, 2, 50],
  [1, 8, 13],
  [5, 2, 100],
])('%i of %i is %i per cent', (ist, soll, n) => {
  expect(prozent({ ist, soll })).toBe(n)
})
