import type { Wartend } from '@/shell/ausgang/auftrag'
import type { Nachricht } from '../typen'
import { abgeloeste, mitUnterwegs } from './mitUnterwegs'
import type { Vorschau } from './vorschau'

const nachricht = (id: number, text: string, versand?: string): Nachricht => ({
  id,
  at: '2027-01-01 10:00:00',
  von_mir: true,
  text,
  versand,
})
const wartend = (id: string, bild: Vorschau, mehr: Partial<Wartend> = {}): Wartend<Vorschau> => ({
  id,
  reihe: 'a',
  ruf: { weg: '/a' },
  am: Date.now(),
  ...mehr,
  bild,
})

test('what is under way stands at the end until its record comes: never twice, never missing', () => {
  const alte = [nachricht(1, 'Hoi')]
  const worte = (nachrichten: Nachricht[], wartende: Wartend<Vorschau>[]) =>
    mitUnterwegs(nachrichten, wartende).map(({ text }) => text)
  const [eins, zwei] = [wartend('x', { text: 'Eins' }), wartend('y', { text: 'Zwei' })]
  expect(worte(alte, [eins, zwei])).toEqual(['Hoi', 'Eins', 'Zwei'])
  // The record may be loaded before the reply is heard, and after.
  expect(worte([...alte, nachricht(2, 'Eins', 'x')], [eins, zwei])).toEqual(['Hoi', 'Eins', 'Zwei'])
  const angekommen = { ...eins, angekommen: true }
  expect(worte(alte, [angekommen, zwei])).toEqual(['Hoi', 'Eins', 'Zwei'])
  expect(abgeloeste(alte, [angekommen])).toEqual([])
  expect(abgeloeste([...alte, nachricht(2, 'Eins', 'x')], [angekommen, zwei])).toEqual([angekommen])
  expect(mitUnterwegs(alte, [])).toBe(alte)
})

test('new words stand in the message itself until the back end has them', () => {
  const neu = wartend('x', { id: 1, text: 'Samstag?' }, { fehler: 'Zu spät.' })
  const [eine, andere] = mitUnterwegs([nachricht(1, 'Samstg?'), nachricht(2, 'Ja')], [neu])
  expect(eine).toMatchObject({ id: 1, text: 'Samstag?', unterwegs: { auftraege: ['x'], fehler: 'Zu spät.' } })
  expect(andere?.unterwegs).toBeUndefined()
  const da = [nachricht(1, 'Samstag?')]
  expect(mitUnterwegs(da, [{ ...neu, angekommen: true }])).toBe(da)
})

test('where a back end tells no names, a message is known by what is new and like it, each for one alone', () => {
  const fundort = (frueher?: number[]) => ({ weg: '/a', wie: { von_mir: true, text: 'Ja' }, frueher })
  const [eins, zwei] = ['x', 'y'].map((id) => wartend(id, { text: 'Ja' }, { fundort: fundort([1]) }))
  const ids = (...nachrichten: Nachricht[]) =>
    mitUnterwegs(
      nachrichten,
      [eins, zwei].flatMap((einer) => einer ?? []),
    ).map(({ id }) => id)
  const alte = nachricht(1, 'Ja')
  expect(ids(alte)).toEqual([1, 'neu_x', 'neu_y'])
  expect(ids(alte, nachricht(2, 'Ja'))).toEqual([1, 2, 'neu_y'])
  const [zweite, dritte] = [nachricht(2, 'Ja'), nachricht(3, 'Ja')]
  expect(ids(alte, zweite, dritte)).toEqual([1, 2, 3])
  // They keep their names, and so their rows, when nothing waits any more.
  const namen = new Map([[2, 'x']])
  const da = mitUnterwegs([alte, zweite], [], namen)
  expect(da.map(({ versand }) => versand)).toEqual([undefined, 'x'])
  expect(mitUnterwegs([zweite], [], namen)[0]).toBe(da[1])
  // Nobody has looked yet what was there before.
  expect(mitUnterwegs([alte], [wartend('z', { text: 'Ja' }, { fundort: fundort() })])).toHaveLength(2)
})
