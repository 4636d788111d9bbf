import sharp from 'sharp'
import { app } from '../../app/app'
import { probe } from '../../probe'
import { DEMO } from '../../saat/demo'
import { demoVerifiziert } from '../../saat/verifiziert'
import { uhrStellen } from '../../uhr'
import { meinProfil } from '../meinProfil'
import { entscheiden } from './stand'
import type { Befund } from './typen'

afterEach(() => uhrStellen(0))

const FOTO = { id: 'f', datei: 'f', status: 'approved' } as const

/** Anna, whose profile picture no selfie has proven yet. */
function anna(konto = {}) {
  const hier = probe()
  hier.mitglied('anna', { konto: { selfie_verifiziert: false, ...konto } })
  const profil = meinProfil(hier.zustand, 'anna')
  profil.fotos = [{ ...FOTO }]
  const ruf = hier.als('anna')

  async function selfie(befund?: Befund) {
    if (befund) hier.zustand.verifikation.naechster = befund
    const daten = new FormData()
    const bild = await sharp({ create: { width: 60, height: 80, channels: 3, background: '#caa' } })
      .jpeg()
      .toBuffer()
    daten.append('datei', new File([new Uint8Array(bild)], 'selfie.jpg', { type: 'image/jpeg' }))
    return ruf('POST', '/me/verifikation/selfie', daten)
  }
  const geste = () => ruf('POST', '/me/verifikation/geste')
  return { ...hier, profil, ruf, geste, selfie }
}

test('a gesture missed twice goes to a person, whose yes proves the member and deletes the selfie', async () => {
  const { geste, selfie, ruf, zustand, lager, mitglied } = anna()
  const { daten: erste } = await geste()
  expect((await selfie('geste')).daten).toMatchObject({
    ergebnis: 'nicht',
    grund: 'geste',
    geste: erste.geste,
    geste_bild: erste.bild,
  })
  // The picture shown with the failure is of the next try's gesture.
  expect((await geste()).daten).toEqual(erste)
  expect((await selfie('geste')).daten).toMatchObject({ ergebnis: 'pruefung', grund: 'geste_mensch' })
  const datei = zustand.verifikation.selfies.anna?.selfie ?? ''
  expect(lager.dateien.lesen(datei)).toBeDefined()

  const sichern = lager.beginnen()
  entscheiden(zustand, lager.dateien, mitglied('anna'), true)
  sichern()
  expect((await ruf('GET', '/me/verifikation')).daten).toEqual({
    verifiziert: true,
    seit: expect.stringMatching(/^\d{4}-/),
  })
  expect(lager.dateien.lesen(datei)).toBeUndefined()
})

test('a selfie beside a picture that the review turns down has proven nothing', async () => {
  const { ruf, geste, selfie, profil, zustand, lager, mitglied } = anna({ nur_chat: true })
  profil.fotos = [{ ...FOTO, status: 'review' }]
  await geste()
  await selfie('gut')
  const antwort = await app(lager).request('/dev/fotos/f/niemand', {
    method: 'POST',
    headers: { Origin: 'http://localhost', Host: 'localhost' },
  })
  expect(antwort.status).toBe(302)
  expect(profil.fotos[0]?.status).toBe('rejected')
  expect(mitglied('anna').konto.selfie_verifiziert).toBe(false)
  expect((await ruf('GET', '/me/verifikation')).daten.wechsel_text).toBeTruthy()
  expect(zustand.verifikation.selfies.anna).toBeUndefined()
})

test('of the demo members one has still to make a selfie, in an old folder too', () => {
  const { zustand } = probe({ demo: true })
  const ohne = () =>
    DEMO.map(({ id }) => id).filter((id) => !zustand.mitglieder[id]?.konto.selfie_verifiziert)
  expect(ohne()).toEqual(['elif'])
  for (const { id } of DEMO) Object.assign(zustand.mitglieder[id]?.konto ?? {}, { selfie_verifiziert: false })
  delete zustand.mitglieder.noah
  demoVerifiziert(zustand)
  expect(ohne()).toEqual(['noah', 'elif'])
  expect(zustand.mitglieder).not.toHaveProperty('noah')
})

test('a selfie counts for one gesture, and for minutes', async () => {
  const { geste, selfie, mitglied } = anna()
  expect((await selfie()).status).toBe(409)
  await geste()
  uhrStellen(11 * 60_000)
  expect((await selfie()).status).toBe(409)
  await geste()
  expect((await selfie('person')).daten).toMatchObject({ grund: 'person', grenze: 70 })
  expect((await selfie('gut')).status).toBe(409)
  expect(mitglied('anna').konto.selfie_verifiziert).toBe(false)
})

test('no face is compared without consent or a photo; for who only chats one in review will do', async () => {
  const voll = anna()
  voll.profil.fotos = [{ ...FOTO, status: 'review' }]
  expect((await voll.geste()).status).toBe(409)

  const chat = anna({ nur_chat: true })
  chat.profil.fotos = [{ ...FOTO, status: 'review' }]
  expect((await chat.geste()).status).toBe(200)
  expect((await chat.selfie('gut')).daten.ergebnis).toBe('verifiziert')
  await chat.ruf('DELETE', '/me/consents/biometrie')
  expect((await chat.ruf('GET', '/me')).daten.selfie_verifiziert).toBe(false)
  expect((await chat.geste()).status).toBe(403)
})

test('to a match one writes once verified; to friends, the team and groups at any time', async () => {
  const { als, chat, mitglied, zustand, geste, selfie, ruf } = anna()
  mitglied('vera', { teamrolle: 'intern' })
  chat(['anna', 'ben'], { art: 'match' })
  chat(['anna', 'clara'], { art: 'raum', raum: 'wandern' })
  chat(['anna', 'dora'], { art: 'match' })
  chat(['anna', 'vera'], { art: 'match' })
  chat(['anna', 'ben', 'emil'], { id: 'k_g', art: 'gruppe' })
  zustand.friends.freundschaften.f = { von: 'dora', an: 'anna', gefragt: 0, seit: 1, eng: [] }
  const darf = async (weg: string) => (await ruf('POST', weg, { text: 'Hoi' })).status === 200
  const alle = ['anna-ben', 'anna-clara', 'anna-dora', 'anna-vera']

  const gezeigt = async () =>
    Promise.all(alle.map(async (id) => (await ruf('GET', `/me/chats/${id}`)).daten.kann_schreiben))
  expect(await gezeigt()).toEqual([false, false, true, true])
  expect(await Promise.all(alle.map((id) => darf(`/me/chats/${id}`)))).toEqual(await gezeigt())
  expect(await darf('/me/raumchats/k_g/senden')).toBe(true)
  // The other side has its own selfie.
  expect((await als('ben')('POST', '/me/chats/anna-ben', { text: 'Hoi' })).status).toBe(200)

  await geste()
  await selfie('gut')
  expect(await gezeigt()).toEqual([true, true, true, true])
})

test('without a selfie a member sees the deck and answers nobody', async () => {
  const { mitglied, zustand, ruf } = anna({ einfache_ansicht: false })
  mitglied('ben')
  meinProfil(zustand, 'ben').fotos = [{ ...FOTO }]
  expect((await ruf('GET', '/me/fuer-dich')).daten.vorschau).toBe('selfie')
  expect((await ruf('POST', '/me/wischen', { user_id: 'ben', art: 'ja' })).status).toBe(403)
})
