import type { ChatZeile } from '@/chats/zeile/typen'
import { tippen } from './tippen'

const zeile = (id: string, teil: Partial<ChatZeile> = {}): ChatZeile => ({
  id,
  art: 'direkt',
  typ: 'match',
  name: id,
  ungelesen: 0,
  ...teil,
})
const [noah, mia, gruppe] = [zeile('noah'), zeile('mia'), zeile('gruppe', { art: 'gruppe' })]

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

type Tipp = [zeile: ChatZeile, nach: number]

test.each<[string, Tipp[], string[]]>([
  ['one tap', [[noah, 0]], ['noah']],
  [
    'two on the same row',
    [
      [noah, 0],
      [noah, 239],
    ],
    ['noah, to answer'],
  ],
  [
    'two, too slowly',
    [
      [noah, 0],
      [noah, 240],
    ],
    ['noah', 'noah'],
  ],
  [
    'two on different rows',
    [
      [noah, 0],
      [mia, 100],
    ],
    ['mia'],
  ],
  [
    'back and forth',
    [
      [noah, 0],
      [mia, 100],
      [noah, 100],
    ],
    ['noah'],
  ],
  [
    'a group right after a person',
    [
      [noah, 0],
      [gruppe, 100],
    ],
    ['gruppe'],
  ],
])('%s', (_, tipps, geoeffnet) => {
  const offen: string[] = []
  const antippen = tippen(({ id }, antworten) => offen.push(antworten ? `${id}, to answer` : id))
  for (const [eine, nach] of tipps) {
    jest.advanceTimersByTime(nach)
    antippen(eine, false)
  }
  jest.advanceTimersByTime(240)
  expect(offen).toEqual(geoeffnet)
})

test('a group, a request of the own and every row in simple mode open at once', () => {
  const oeffnen = jest.fn()
  const antippen = tippen(oeffnen)
  antippen(gruppe, false)
  antippen(zeile('anfrage', { typ: 'anfrage' }), false)
  antippen(noah, true)
  expect(oeffnen).toHaveBeenCalledTimes(3)
})
