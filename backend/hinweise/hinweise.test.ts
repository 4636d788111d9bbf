import type { ServerHinweis } from '../../src/mitteilungen/typen'
import type { Abzeichen } from '../../src/profile/typen'
import { finden } from '../finden'
import { probe } from '../probe'
import { MUSTER } from '../saat/hinweise'
import { uhrStellen } from '../uhr'

/** Lea is shown these notices; the answer tells the titles still open to her. */
function mitHinweisen(...welche: string[]) {
  const alle = probe()
  const lea = alle.als('lea')
  for (const eines of welche)
    alle.zustand.hinweise.alle[eines] = { hinweis: finden(MUSTER, eines), fuer: 'lea' }
  const offen = async () =>
    (await lea('GET', '/me/hinweise')).daten.hinweise.map(({ id }: ServerHinweis) => id)
  const antworten = (id: string, bestaetigt: boolean) =>
    lea('POST', `/me/hinweise/${encodeURIComponent(id)}/gelesen`, { bestaetigt, knopf: true })
  return { ...alle, lea, offen, antworten }
}

test('new terms stay open until they are accepted, and then hold', async () => {
  const { offen, antworten, zustand } = mitHinweisen('Neue AGB', 'Anstoss')
  await antworten('Neue AGB', false)
  await antworten('Anstoss', false)
  expect(await offen()).toEqual(['Neue AGB'])
  expect(zustand.profile.lea?.einwilligungen.agb_datenschutz?.version).toBe('v1')
  await antworten('Neue AGB', true)
  expect(await offen()).toEqual([])
  expect(zustand.profile.lea?.einwilligungen.agb_datenschutz?.version).toBe('v2')
})

test('new terms make nobody a beginner', async () => {
  const { lea, antworten } = mitHinweisen('Neue AGB')
  await lea('GET', '/me/abzeichen')
  uhrStellen(400 * 24 * 3600_000)
  const dabei = async () =>
    (await lea('GET', '/me/abzeichen')).daten.gruppen.kunde_treue
      .filter(({ id, erreicht }: Abzeichen) => erreicht && ['monat', 'jahr'].includes(id))
      .map(({ id }: Abzeichen) => id)
  expect(await dabei()).toEqual(['monat', 'jahr'])
  await antworten('Neue AGB', true)
  expect(await dabei()).toEqual(['monat', 'jahr'])
  uhrStellen(0)
})

test('a notice for one member is nobody else’s to see or answer', async () => {
  const { als, offen } = mitHinweisen('Pflichthinweis')
  const noah = als('noah')
  expect((await noah('GET', '/me/hinweise')).daten.hinweise).toEqual([])
  expect((await noah('POST', '/me/hinweise/Pflichthinweis/gelesen', { bestaetigt: true })).status).toBe(404)
  expect(await offen()).toEqual(['Pflichthinweis'])
})

test.each([
  ['aendern', 'DE'],
  ['bleibt', 'CH'],
])(
  'online from Germany and answering "%s" the member’s country is %s, and the question gone',
  async (antwort, land) => {
    const { lea, mitglied } = mitHinweisen()
    mitglied('lea').online_aus = 'DE'
    expect((await lea('GET', '/me')).daten.land_frage).toEqual({
      ip_land_name: 'Deutschland',
      land_name: 'Schweiz',
      aendern_moeglich: true,
    })
    await lea('POST', '/me/land-antwort', { antwort })
    expect((await lea('GET', '/me')).daten).toMatchObject({ country: land, land_frage: null })
  },
)

test('the rooms that a notice offers are ticked with a tap, no others; another day it asks again', async () => {
  const { lea, offen, zustand } = mitHinweisen('Räume')
  const waehlen = (raum: string) => lea('POST', '/me/hinweise/raum', { id: 'Räume', raum })
  expect((await waehlen('camping')).daten).toEqual({ fragen: true })
  expect((await waehlen('velo')).status).toBe(404)
  expect(Object.keys(zustand.rooms.themen.lea ?? {})).toEqual(['camping'])
  const [{ auswahl }] = (await lea('GET', '/me/hinweise')).daten.hinweise
  expect(auswahl.optionen.at(-1)).toEqual({ raum: 'camping', text: 'Camping', aktiv: true })
  await lea('POST', '/me/hinweise/spaeter', { id: 'Räume' })
  expect(await offen()).toEqual([])
  uhrStellen(24 * 3600_000)
  expect(await offen()).toEqual(['Räume'])
  uhrStellen(0)
})
