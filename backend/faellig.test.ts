import { LEER } from './experiences/leer'
import { faelligesTun } from './faellig'
import { probe } from './probe'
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
