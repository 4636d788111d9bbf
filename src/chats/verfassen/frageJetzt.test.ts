import type { Nachricht } from '../typen'
import { frageJetzt } from './frageJetzt'

const nachricht = (id: Nachricht['id'], teil: Partial<Nachricht> = {}): Nachricht => ({
  id,
  at: '2027-01-01 10:00:00',
  von_mir: false,
  text: 'Das war nichts',
  ...teil,
})

test.each<[string, Nachricht[] | undefined, boolean, string]>([
  ['is changed', [nachricht(7, { text: 'Doch' })], true, 'Doch'],
  ['is deleted', [nachricht(7, { text: '', geloescht: true })], true, 'gone'],
  ['has vanished', [nachricht(6), nachricht('neu_1')], true, 'gone'],
  ['has vanished with all others', [], true, 'gone'],
  ['is not loaded yet', undefined, true, 'Das war nichts'],
  ['lies before what is loaded', [nachricht(8)], true, 'Das war nichts'],
  ['lies after what is shown', [nachricht(2)], false, 'Das war nichts'],
])('a question that %s', (_, nachrichten, bisEnde, worte) => {
  const { text, geloescht } = frageJetzt(nachricht(7), nachrichten, bisEnde)
  expect(geloescht ? text || 'gone' : text).toBe(worte)
})
