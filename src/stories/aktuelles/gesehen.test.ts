import type { Statusperson, StatusUebersicht } from '../typen'
import { mitGesehenen } from './gesehen'

const person = (user_id: string, ungesehen: number, stumm = false): Statusperson => ({
  ...{ user_id, name: user_id, anzahl: 3, ungesehen, neueste: '' },
  ...(stumm && { stumm }),
})

const feed: StatusUebersicht = {
  stories_an: true,
  ich: { anzahl: 0, neueste: '', wird_geprueft: false },
  neu: [person('mia', 2), person('noah', 1)],
  angesehen: [person('luca', 0)],
  stumm: [person('tim', 0, true)],
  freunde: [person('mia', 2), person('noah', 1), person('luca', 0), person('tim', 0, true)],
  privat: 'kontakte',
}

const zahlen = (leute: Statusperson[]) => leute.map(({ user_id, ungesehen }) => `${user_id} ${ungesehen}`)

test.each([
  ['mia', 1, ['mia 1', 'noah 1'], ['luca 0']],
  ['mia', 0, ['noah 1'], ['mia 0', 'luca 0']],
  ['tim', 0, ['mia 2', 'noah 1'], ['luca 0']],
])('once %s has %i new ones, the feed has %j new and %j seen', (wer, rest, neu, angesehen) => {
  const danach = mitGesehenen(feed, wer, rest)
  expect([zahlen(danach.neu), zahlen(danach.angesehen)]).toEqual([neu, angesehen])
  expect(zahlen(danach.freunde ?? [])).toContain(`${wer} ${rest}`)
})
