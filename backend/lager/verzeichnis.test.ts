import { type Inhalt, tabelle } from '../tabelle'
import { speicherOeffnen } from './speicher'
import { verzeichnis } from './verzeichnis'

const tabellen = { zettel: tabelle({ an: '', text: '' }, { wessen: {} }) }

test('records are found by whom they are for, whatever has become of them since', () => {
  const speicher = speicherOeffnen<Inhalt<typeof tabellen>>(tabellen, ':memory:')
  const { zustand } = speicher
  const fuer = verzeichnis<{ an: string }>(({ an }) => an || undefined)
  const von = (wer: string) => fuer(zustand.zettel, wer).map(([id]) => id)
  zustand.zettel.a = { an: 'lea', text: '' }
  zustand.zettel.b = { an: 'noah', text: '' }
  zustand.zettel.c = { an: 'lea', text: '' }
  speicher.sichern()
  expect([von('lea'), von('noah'), von('mia')]).toEqual([['a', 'c'], ['b'], []])

  zustand.zettel.b.an = 'lea'
  delete zustand.zettel.a
  expect([von('lea'), von('noah')]).toEqual([['c', 'b'], []])

  // What could not be saved is undone.
  speicher.verwerfen()
  expect([von('lea').sort(), von('noah')]).toEqual([['a', 'c'], ['b']])

  zustand.zettel = { d: { an: 'lea', text: '' } }
  expect([von('lea'), von('noah')]).toEqual([['d'], []])
})

test('a record for several people is found by each of them, for as long as it is theirs', () => {
  const tabellen = { chats: tabelle({ leute: [] as string[] }, { wessen: {} }) }
  const { zustand } = speicherOeffnen<Inhalt<typeof tabellen>>(tabellen, ':memory:')
  const fuer = verzeichnis<{ leute: string[] }>(({ leute }) => leute)
  const von = (...wer: string[]) => wer.map((einer) => fuer(zustand.chats, einer).map(([id]) => id))
  zustand.chats.a = { leute: ['lea', 'noah'] }
  zustand.chats.b = { leute: ['lea', 'lea'] }
  expect(von('lea', 'noah', 'mia')).toEqual([['a', 'b'], ['a'], []])

  zustand.chats.a.leute.push('mia')
  zustand.chats.a.leute.splice(0, 1)
  expect(von('lea', 'noah', 'mia')).toEqual([['b'], ['a'], ['a']])

  delete zustand.chats.a
  zustand.chats.b.leute = []
  expect(von('lea', 'noah', 'mia')).toEqual([[], [], []])
})
