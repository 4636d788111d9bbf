import { type Inhalt, tabelle } from '../tabelle'
import { uhrStellen, verstreichen } from '../uhr'
import { geaendert, nachsehen } from './nachsehen'
import { speicherOeffnen } from './speicher'

afterEach(() => uhrStellen(0))

const tabellen = {
  zettel: tabelle({ an: '' }, { wessen: {} }),
  paare: tabelle({ wer: '', mit: '' }, { wessen: {} }),
}
type Zustand = Inhalt<typeof tabellen>

function anfang() {
  const speicher = speicherOeffnen<Zustand>(tabellen, ':memory:')
  const { zustand } = speicher
  zustand.zettel = { a: { an: 'lea' }, b: { an: 'noah' }, c: { an: 'mia' } }
  const nach = nachsehen(
    (z: Zustand) => z.zettel,
    ({ an }) => [an],
    geaendert(
      (z) => z.paare,
      ({ wer, mit }) => [wer, mit],
    ),
  )
  const angesehen = () => {
    const ids: string[] = []
    nach(zustand, (id) => ids.push(id))
    return ids.sort().join('')
  }
  return { speicher, zustand, nach, angesehen }
}

test('a record is looked at again once it or what it depends on has changed, and as time passes', () => {
  const { speicher, zustand, angesehen } = anfang()
  expect([angesehen(), angesehen()]).toEqual(['abc', ''])

  zustand.zettel.b = { an: 'mia' }
  expect([angesehen(), angesehen()]).toEqual(['b', ''])
  zustand.paare.p = { wer: 'lea', mit: 'ruth' }
  expect(angesehen()).toBe('a')
  speicher.sichern()

  // Also those whom it was about before.
  zustand.paare.p.wer = 'mia'
  expect(angesehen()).toBe('abc')
  delete zustand.paare.p
  expect(angesehen()).toBe('bc')
  // What could not be saved is undone.
  speicher.verwerfen()
  expect(angesehen()).toBe('a')

  verstreichen(60_000)
  expect([angesehen(), angesehen()]).toEqual(['abc', ''])
})

test('a look that has failed is taken again, and holds up no other record', () => {
  const { nach, zustand, angesehen } = anfang()
  const gelungen: string[] = []
  const scheitern = () =>
    nach(zustand, (id) => {
      if (id === 'b') throw new Error('b')
      gelungen.push(id)
    })
  expect(scheitern).toThrow('b')
  expect(scheitern).toThrow('b')
  expect(gelungen).toEqual(['a', 'c'])
  expect(angesehen()).toBe('b')
})
