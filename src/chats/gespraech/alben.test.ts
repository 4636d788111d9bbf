import type { Medium } from '@/media/typen'
import type { Nachricht, Unterwegs } from '../typen'
import { albumPlan, mitAlben } from './alben'

/** "A" is a picture of album A, "A+" one with words, "A?" a blurred one, "A!" one that is still checked, "-" a text. */
const nachricht = (was: string, id: number): Nachricht => {
  const [album = '', art] = was
  const medium: Medium | undefined =
    album === '-'
      ? undefined
      : { id: `${id}`, url: `/${id}`, art: 'foto', album, sichtbar: art !== '!', unscharf: art === '?' }
  return { id, at: '', von_mir: false, text: art === '+' || !medium ? 'Hoi' : '', medium }
}

test.each([
  ['A A B A', [[0, 1]]],
  ['A+ A A', [[0, 1, 2]]],
  ['A A+ A', [[0, 2]]],
  ['A - A A', [[2, 3]]],
  ['A? A A!', [[0, 1]]],
  ['A! A A', [[1, 2]]],
  ['A', []],
])('%s', (folge, gruppen) => {
  const plan = [...albumPlan(folge.split(' ').map(nachricht)).values()]
  expect(plan.flatMap((album) => (album ? [album.map(({ id }) => id)] : []))).toEqual(gruppen)
})

test('an album is one message, which tells how much of it has not got through', () => {
  const weg = (nummer: number, mit: Partial<Unterwegs> = {}): Partial<Nachricht> => ({
    unterwegs: { auftraege: [`${nummer}`], stockt: false, ...mit },
  })
  const teile = (...unterwegs: Partial<Nachricht>[]) =>
    mitAlben(unterwegs.map((mit, i) => ({ ...nachricht('A', i), ...mit })))
  expect(teile({}, {})).toHaveLength(1)

  const [abgelehnt] = teile({}, weg(1, { fehler: 'Zu gross.' }), weg(2))
  expect(abgelehnt?.unterwegs).toMatchObject({
    auftraege: ['1', '2'],
    fehler: '1 von 3 nicht gesendet — 2: Zu gross.',
  })
  // The second was too much at once: those behind it have not been tried.
  const [gebremst] = teile({}, weg(1, { stockt: true, grund: 'Zu viel.' }), weg(2), weg(3))
  expect(gebremst?.unterwegs).toMatchObject({ stockt: true, grund: '3 von 4 nicht gesendet — Zu viel.' })
})

test('what was deleted of an album leaves one line', () => {
  const weg = (id: number, aus_album?: string): Nachricht => ({
    ...{ id, at: '', von_mir: true, text: '', geloescht: true },
    aus_album,
  })
  const bleiben = mitAlben([weg(1), weg(2), weg(3, 'A'), weg(4, 'A'), weg(5, 'B')])
  expect(bleiben.map(({ id }) => id)).toEqual([1, 2, 3, 5])
})

test.each<[string, string[], Partial<Nachricht>, number]>([
  ['four in quick succession', ['10:00:00', '10:01:50', '10:03:40', '10:05:30'], {}, 1],
  ['three', ['10:00:00', '10:00:10', '10:00:20'], {}, 3],
  ['with a pause', ['10:00:00', '10:00:10', '10:02:10', '10:02:20'], {}, 4],
  ['over midnight', ['22:59:10', '22:59:30', '23:00:10', '23:00:20'], {}, 4],
  [
    'one of them with a heart',
    ['10:00:00', '10:00:10', '10:00:20', '10:00:30'],
    { reaktionen_n: [{ emoji: '❤️', n: 1 }] as never },
    4,
  ],
  ['one of them an answer', ['10:00:00', '10:00:10', '10:00:20', '10:00:30'], { antwort: {} as never }, 4],
])('photos one by one, %s', (_, zeiten, letztes, zeilen) => {
  const medium: Medium = { id: '', url: '/a', art: 'foto', sichtbar: true }
  const fotos = zeiten.map((zeit, id): Nachricht => {
    const mehr = id === zeiten.length - 1 ? letztes : {}
    return { id, at: `2027-01-10 ${zeit}`, von_mir: true, text: '', medium, ...mehr }
  })
  expect(mitAlben(fotos, true)).toHaveLength(zeilen)
  // In larger company nobody's photos are put together for them.
  expect(mitAlben(fotos)).toHaveLength(zeiten.length)
})
