import type { ChatZeile } from '@/chats/zeile/typen'
import { spracheSetzen } from '@/shell/texte'
import { anrufbare } from './anrufbare'
import { anrufzeit } from './anrufzeit'

beforeAll(() => spracheSetzen('de'))

test('who is a friend and has a chat stands in the list once, as a friend', () => {
  const chat = (user_id: string, mit: Partial<ChatZeile> = {}) =>
    ({ art: 'direkt', typ: 'match', user_id, name: user_id, chat_id: `c-${user_id}`, ...mit }) as ChatZeile
  const chats = [
    chat('Noah'),
    chat('Ämma'),
    chat('Ruth', { aktiv: false }),
    chat('Kim', { gesperrt: true }),
    chat('Beat', { typ: 'anfrage' }),
    chat('Runde', { art: 'gruppe', typ: 'gruppe' }),
  ]
  const leute = anrufbare(
    [
      { user_id: 'Noah', name: 'Noah' },
      { user_id: 'Zoe', name: 'Zoe' },
    ],
    chats,
    'de',
  )
  expect(leute.map(({ user_id, chat_id }) => [user_id, chat_id])).toEqual([
    ['Ämma', 'c-Ämma'],
    ['Noah', undefined],
    ['Zoe', undefined],
  ])
})

test.each([
  ['2026-03-30 21:50:00', 'Gestern, 23:50'],
  ['2026-03-30 22:10:00', 'Heute, 00:10'],
  ['2026-03-05 13:05:00', '5. März, 14:05'],
  ['bald', ''],
])('a call at %s was "%s"', (zeit, text) => {
  jest.useFakeTimers({ now: new Date('2026-03-31T00:30:00+02:00') })
  expect(anrufzeit(zeit)).toBe(text)
  jest.useRealTimers()
})
