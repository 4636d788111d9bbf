import { LEER } from './experiences/leer'
import { faelligesTun } from './faellig'
import { nurLesen } from './lager/beobachten'
import { teile } from './lager/lager'
import { probe } from './probe'
import { blaetter } from './tabelle'
import { jetzt, uhrStellen, verstreichen } from './uhr'

afterEach(() => uhrStellen(0))

const STUNDE = 3600_000

function ausflug() {
  const { als, zustand, lager, mitglied } = probe()
  for (const wer of ['lea', 'noah']) mitglied(wer)
  const start = jetzt() + 2 * STUNDE
  zustand.experiences.erlebnisse.see = {
    ...{ ...LEER, raum: 'wandern', gastgeber: 'noah', seit: jetzt() - 48 * STUNDE },
    ...{ start, ende: start + STUNDE, leute: { lea: { stand: 'dabei', zeigen: true } } },
  }
  faelligesTun(lager)
  faelligesTun(lager)
  const see = () => zustand.experiences.erlebnisse.see
  return { lea: als('lea'), lager, zustand, see }
}

it('does what falls due though nothing else has changed', async () => {
  const { lea, see } = ausflug()
  await lea('GET', '/me')
  expect(see()?.gesagt).toBe('bald')
  verstreichen(4 * STUNDE)
  await lea('GET', '/me')
  expect(see()?.gesagt).toBe('wie_wars')
})

it('does at the same moment what follows from a change', () => {
  const { lager, zustand, see } = ausflug()
  delete zustand.mitglieder.noah
  faelligesTun(lager)
  expect(see()?.status).toBe('abgesagt')
})

it('has nothing to look for after a call that only reads', async () => {
  const { lea, lager } = ausflug()
  for (const weg of ['/me', '/me/posteingang', '/me/hinweise']) {
    await lea('GET', weg)
    const vorher = lager.stand()
    await lea('GET', weg)
    expect([weg, lager.stand()]).toEqual([weg, vorher])
  }
})

/**
 * Where it looks through a whole table, as there are only ever a few in it. Everything else is found by `fristen`,
 * `nachsehen` or `verzeichnis`, as it runs after each change.
 */
const GANZE = ['calls.laufend', 'chats.spaeter', 'map.live', 'media.filme', 'tour.standorte']

it('finds what has fallen due without going through everybody', () => {
  const { lager, zustand } = probe({ demo: true })
  // What is looked for once a minute or a day, and each index, is done by then.
  faelligesTun(lager)
  const gruppen = Object.fromEntries(teile.map(([name, { tabellen = {} }]) => [name, tabellen]))
  const namen = new Map<unknown, string>()
  for (const { weg, blatt } of blaetter(gruppen)) {
    const tabelle = weg.reduce<unknown>((hier, name) => (hier as Record<string, unknown>)[name], zustand)
    if (blatt.art === 'tabelle') namen.set(nurLesen(tabelle as object), weg.join('.'))
  }
  const ganze = new Set<string>()
  for (const art of ['keys', 'values', 'entries'] as const) {
    const echt: (was: object) => unknown[] = Object[art]
    jest.spyOn(Object, art).mockImplementation((was: object) => {
      const name = namen.get(nurLesen(was))
      if (name) ganze.add(name)
      return echt(was) as never
    })
  }
  verstreichen(1000)
  faelligesTun(lager)
  jest.restoreAllMocks()
  expect([...ganze].sort()).toEqual(GANZE)
})
