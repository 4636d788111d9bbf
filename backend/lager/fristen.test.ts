import { type Inhalt, tabelle } from '../tabelle'
import { jetzt, uhrStellen, verstreichen } from '../uhr'
import { fristen } from './fristen'
import { speicherOeffnen } from './speicher'

afterEach(() => uhrStellen(0))

const STUNDE = 3600_000

test('records are found once their time has come, until they are gone or have another', () => {
  const tabellen = { zettel: tabelle({ bis: 0 }, { wessen: {} }) }
  const speicher = speicherOeffnen<Inhalt<typeof tabellen>>(tabellen, ':memory:')
  const { zettel } = speicher.zustand
  const faellige = fristen<{ bis: number }>(({ bis }) => bis || undefined)
  const nun = () => faellige(zettel).map(([id]) => id)
  zettel.nie = { bis: 0 }
  zettel.frueh = { bis: jetzt() + STUNDE }
  zettel.spaet = { bis: jetzt() + 3 * STUNDE }
  speicher.sichern()
  expect(nun()).toEqual([])

  verstreichen(2 * STUNDE)
  expect([nun(), nun()]).toEqual([['frueh'], ['frueh']])
  zettel.frueh.bis = 0
  expect(nun()).toEqual([])

  // What could not be saved is undone.
  speicher.verwerfen()
  expect(nun()).toEqual(['frueh'])
  delete zettel.frueh

  zettel.spaet.bis = jetzt() - 1
  expect(nun()).toEqual(['spaet'])
  zettel.spaet.bis = jetzt() + STUNDE
  expect(nun()).toEqual([])
  verstreichen(2 * STUNDE)
  expect(nun()).toEqual(['spaet'])
})
