import type { LiveBeilage, OrtBeilage, UmfrageBeilage } from '../../../src/chats/beilage/typen'
import type { Nachricht } from '../../../src/chats/typen'
import type { VerlaufNeues } from '../../../src/chats/verlauf/typen'
import { app } from '../../app/app'
import { ueberallAbmelden } from '../../auth/sitzungen'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { schreiben } from '../nachricht'
import { doppelteVereinen } from '../posteingang/doppelte'

const MINUTE = 60_000
afterEach(() => uhrStellen(0))

function zwei() {
  const gemacht = probe()
  const { als, gespraech, chat: gruppe, zustand } = gemacht
  const chat = gespraech(['lea', 'noah'], 'Hoi')
  const weg = '/me/chats/lea-noah'
  const [lea, noah, mia] = [als('lea'), als('noah'), als('mia')]
  type Wer = typeof lea
  const senden = (wer: Wer, beilage: object) => wer('POST', `${weg}/beilage`, beilage)
  const letzte = async (wer: Wer): Promise<Nachricht> => (await wer('GET', weg)).daten.nachrichten.at(-1)
  /** What an open chat hears since this moment. */
  async function offen(wer: Wer) {
    const { stand, nachrichten } = (await wer('GET', weg)).daten
    const nach = nachrichten.at(-1).id
    return async (): Promise<VerlaufNeues> => (await wer('GET', `${weg}?nach=${nach}&stand=${stand}`)).daten
  }
  return { ...gemacht, gruppe, chat, weg, lea, noah, mia, senden, letzte, offen, zustand }
}

const UMFRAGE = { art: 'umfrage', frage: 'Wohin?', antworten: ['Aare', ' ', 'See'], dauer_stunden: 1 }
const LIVE = { art: 'live', minuten: 15, lat: 46.95, lng: 7.44, genauigkeit_m: 12 }

test('a vote is final; its author watches the result, the others see it at the end', async () => {
  const { lea, noah, mia, senden, letzte, offen } = zwei()
  await senden(lea, UMFRAGE)
  const { id } = (await letzte(noah)).beilage as UmfrageBeilage
  const stimmen = (wer: typeof lea, antwort_id: string) =>
    wer('POST', `/me/chat-umfragen/${id}/stimme`, { antwort_id })
  const beiLea = await offen(lea)
  expect((await stimmen(noah, '1')).daten).toMatchObject({
    meine_stimme: '1',
    ergebnis_sichtbar: false,
    stimmen_gesamt: 1,
    antworten: [{ text: 'Aare' }, { text: 'See' }],
  })
  expect((await stimmen(noah, '1')).status).toBe(200)
  expect((await stimmen(noah, '0')).status).toBe(409)
  expect((await stimmen(mia, '0')).status).toBe(404)
  expect((await beiLea()).geaendert?.[0]?.beilage).toMatchObject({
    ergebnis: [{ anteil: 0 }, { anteil: 100 }],
  })

  const beiNoah = await offen(noah)
  uhrStellen(61 * MINUTE)
  expect((await beiNoah()).geaendert?.[0]?.beilage).toMatchObject({
    status: 'beendet',
    ergebnis: [{ anteil: 0 }, { anteil: 100 }],
  })
  expect((await stimmen(lea, '0')).status).toBe(409)
})

test.each([
  ['a poll without a question', { ...UMFRAGE, frage: ' ' }],
  ['a poll with one answer', { ...UMFRAGE, antworten: ['Aare'] }],
  ['a share without end', { ...LIVE, minuten: 99999 }],
  ['a place beyond the globe', { art: 'ort', lat: 91, lng: 0 }],
  ['a stranger as a contact', { art: 'kontakt', user_id: 'mia' }],
  ['an outing of others', { art: 'erlebnis', erlebnis_id: 'aare' }],
  ['a notice that nobody sends by hand', { art: 'timer', sekunden: 0 }],
])('%s is refused', async (_, beilage) => {
  const { lea, mia, senden } = zwei()
  expect(mia).toBeDefined()
  expect((await senden(lea, beilage)).status).toBe(400)
})

test('a live share is reported by the device that began it, and gone when it ends', async () => {
  const { als, lea, noah, senden, letzte, offen, zustand } = zwei()
  await senden(lea, LIVE)
  const { id, karte = '' } = (await letzte(noah)).beilage as LiveBeilage
  expect((await lea('GET', '/me/chat-live')).daten.live).toEqual([{ id, bis: expect.any(String) }])
  expect((await als('lea')('GET', '/me/chat-live')).daten.live).toEqual([])

  const melden = (wer: typeof lea) =>
    wer('POST', `/me/chat-live/${id}/standort`, { lat: 46.96, lng: 7.45, genauigkeit_m: 5 })
  expect((await melden(noah)).status).toBe(403)
  expect((await melden(lea)).status).toBe(200)
  expect((await als()('GET', karte)).daten).toContain('46.96000, 7.45000')

  const beiNoah = await offen(noah)
  expect((await noah('POST', `/me/chat-live/${id}/beenden`)).status).toBe(403)
  // The first reply may be lost.
  for (let mal = 0; mal < 2; mal++) {
    expect((await lea('POST', `/me/chat-live/${id}/beenden`)).status).toBe(200)
  }
  expect((await beiNoah()).geaendert?.[0]?.beilage).toEqual({ art: 'live', id })
  expect((await melden(lea)).status).toBe(410)
  expect((await als()('GET', karte)).status).toBe(410)
  expect(JSON.stringify(zustand.map)).not.toContain('46.96')
})

const letzteLoeschen = async ({ lea, letzte }: ReturnType<typeof zwei>, fuer: string) =>
  void (await lea('DELETE', `/me/nachrichten/${(await letzte(lea)).id}?fuer=${fuer}`))

test.each([
  ['its time', async () => uhrStellen(16 * MINUTE)],
  ['a block', async ({ noah }: ReturnType<typeof zwei>) => void (await noah('POST', '/me/blockieren/lea'))],
  ['the end of its message', (hier: ReturnType<typeof zwei>) => letzteLoeschen(hier, 'alle')],
  ['its end for the member alone', (hier: ReturnType<typeof zwei>) => letzteLoeschen(hier, 'mich')],
])('%s ends a live share at once', async (_, ende) => {
  const hier = zwei()
  await hier.senden(hier.lea, LIVE)
  expect(Object.keys(hier.zustand.map.live)).toHaveLength(1)
  await ende(hier)
  expect((await hier.lea('GET', '/me/chat-live')).daten.live).toEqual([])
  expect(hier.zustand.map.live).toEqual({})
})

test('after a lost reply the same is sent once, and a new live share takes the place of the one before', async () => {
  const { lea, weg, senden, letzte, zustand } = zwei()
  for (const beilage of [UMFRAGE, LIVE]) {
    for (let mal = 0; mal < 2; mal++) await senden(lea, { ...beilage, versand: beilage.art })
  }
  const { nachrichten } = (await lea('GET', weg)).daten
  expect(nachrichten.map(({ beilage }: Nachricht) => beilage?.art)).toEqual([undefined, 'umfrage', 'live'])
  expect([zustand.chats.umfragen, zustand.map.live].map((alle) => Object.keys(alle).length)).toEqual([1, 1])

  await senden(lea, LIVE)
  const { id } = (await letzte(lea)).beilage as LiveBeilage
  expect(Object.keys(zustand.map.live)).toEqual([id])
})

test('a live share ends with the sign-in of the device that reports for it', async () => {
  const { als, weg, zustand } = zwei()
  const handy = als('lea')
  await handy('POST', `${weg}/beilage`, LIVE)
  await handy('POST', '/auth/logout')
  await als('noah')('GET', weg)
  expect(zustand.map.live).toEqual({})
})

test.each([
  ['Android 16', 'geo:46.95,7.44?q=46.95,7.44'],
  ['iPhone', 'https://maps.apple.com/?daddr=46.95,7.44&amp;dirflg=w'],
  ['Windows NT 10.0', 'https://www.openstreetmap.org/?mlat=46.95&amp;mlon=7.44#map=17/46.95/7.44'],
])('from its page a place leads on to the map of a reader with %s', async (geraet, ziel) => {
  const { lager, lea, noah, senden, letzte } = zwei()
  for (const beilage of [LIVE, { art: 'ort', lat: 46.95, lng: 7.44 }]) {
    await senden(lea, beilage)
    const { karte } = (await letzte(noah)).beilage as OrtBeilage
    const seite = await app(lager).request(karte, { headers: { 'User-Agent': `Mozilla/5.0 (${geraet})` } })
    expect(await seite.text()).toContain(`href="${ziel}"`)
  }
})

test('in a group a block takes the map from the one alone whom it parts from the member', async () => {
  const { als, lea, noah, mia, gruppe, zustand } = zwei()
  gruppe(['lea', 'noah', 'mia'], { id: 'k_7', art: 'gruppe' })
  await lea('POST', '/me/raumchats/k_7/beilage', LIVE)
  const karteFuer = async (wer: typeof lea): Promise<string> =>
    (await wer('GET', '/me/raumchats/k_7')).daten.nachrichten.at(-1).beilage.karte
  const [noahs, mias] = [await karteFuer(noah), await karteFuer(mia)]
  const oeffnet = async (karte: string) => (await als()('GET', karte)).status
  expect(await oeffnet(noahs)).toBe(200)
  await lea('POST', '/me/blockieren/noah')
  expect([await oeffnet(noahs), await oeffnet(mias)]).toEqual([410, 200])

  // Nor does it stay with whoever has got hold of it on a device that is signed out.
  ueberallAbmelden(zustand, 'mia')
  expect([await oeffnet(mias), await oeffnet(await karteFuer(als('mia')))]).toEqual([410, 200])
})

test('new messages vanish on both sides after their time, and the chat says who wanted it', async () => {
  const { lea, noah, weg, letzte, offen, chat, zustand } = zwei()
  const stellen = (sekunden: number) => lea('PUT', `${weg}/timer`, { sekunden })
  expect((await stellen(60)).status).toBe(400)
  await stellen(86_400)
  await stellen(86_400)
  expect((await letzte(noah)).beilage).toEqual({ art: 'timer', sekunden: 86_400, wer: 'Lea' })
  expect((await noah('GET', weg)).daten).toMatchObject({ timer: 86_400, nachrichten: { length: 2 } })

  const { id } = (await noah('POST', weg, { text: 'Geheim' })).daten
  const beiLea = await offen(lea)
  uhrStellen(24 * 60 * MINUTE + 1000)
  expect((await beiLea()).entfernt).toEqual([id])
  expect(chat.nachrichten).toHaveLength(2)
  expect(JSON.stringify(zustand)).not.toContain('Geheim')
})

test('what is to vanish does so too when its chat has become one with another', async () => {
  const { als, gruppe, mitglied, chat, zustand } = zwei()
  const zweiter = gruppe(['lea', 'noah'], { id: 'zweiter', timer: 86_400 })
  schreiben(zustand, zweiter, 'noah', { text: 'Geheim' })
  doppelteVereinen(zustand, mitglied('lea'))
  expect(chat).toMatchObject({ timer: 86_400, nachrichten: [{ text: 'Hoi' }, { text: 'Geheim' }] })
  uhrStellen(25 * 60 * MINUTE)
  await als('lea')('GET', '/me')
  expect(chat.nachrichten).toHaveLength(1)
})

test('a friend is passed on by their name, and asked for friendship from there', async () => {
  const { lea, noah, mitglied, senden, letzte, zustand } = zwei()
  Object.assign(mitglied('mia'), { benutzername: 'mia.b' })
  zustand.friends.freundschaften.a = { von: 'lea', an: 'mia', gefragt: 1, seit: 1, eng: [] }
  expect((await lea('GET', '/me/chat-kontakte')).daten.kontakte).toEqual([
    { user_id: 'mia', name: 'Mia', benutzername: 'mia.b' },
  ])
  await senden(lea, { art: 'kontakt', user_id: 'mia' })
  expect((await letzte(noah)).beilage).toMatchObject({ benutzername: 'mia.b', status: 'keins' })
  await noah('POST', '/me/freundschaften/anfrage', { user_id: 'mia' })
  expect((await letzte(noah)).beilage).toMatchObject({ status: 'angefragt' })
  mitglied('mia').findbar_benutzername = false
  expect((await letzte(noah)).beilage).toEqual({ art: 'kontakt', user_id: 'mia', weg: true })
})
