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
