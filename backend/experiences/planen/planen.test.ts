import { TAG } from '../../bremsen'
import { probe } from '../../probe'
import { ankreuzen } from '../../rooms/angekreuzt'
import { jetzt, uhrStellen } from '../../uhr'
import { anbieten } from './entwicklung'

beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

const morgen = () => new Date(jetzt() + TAG).toISOString()

const plan = () => ({
  ...{ raum: 'wandern', art: 'treffen', titel: 'Wer kommt mit an den See?', text: '' },
  ...{ start: morgen(), ende: new Date(jetzt() + TAG + 3 * 3600_000).toISOString() },
  ...{ treffpunkt_name: 'Luzern Bahnhof', treffpunkt_lat: null, treffpunkt_lon: null },
  ...{ treffpunkt_partner_id: null, oeffentlicher_ort: true, zwischenhalte: [] },
  ...{ plaetze: 8, alter_von: 18, alter_bis: 99, teilnahme: 'sofort' },
})

/** Neu has joined today, without a selfie yet; Anna lives in Lucerne and Ben in Geneva. */
function dort() {
  const alle = probe()
  const { mitglied, zustand, als } = alle
  mitglied('neu', { konto: { selfie_verifiziert: false } })
  const wo = { anna: { lat: 47.05, lon: 8.3 }, ben: { lat: 46.2, lon: 6.15 } }
  for (const [wer, punkt] of Object.entries(wo)) {
    mitglied(wer)
    Object.assign(zustand.profile[wer] ?? {}, { standort: { wo: punkt, radius_km: 50 } })
  }
  for (const wer of ['neu', 'anna', 'ben']) ankreuzen(zustand, wer, 'wandern')
  const gesehen = async (wer: string) =>
    (await als(wer)('GET', '/me/erlebnisse')).daten.erlebnisse.map(({ titel }: { titel: string }) => titel)
  return { ...alle, gesehen }
}

test('who joined today plans something; those near the named town find it and hear of it once a day', async () => {
  const { als, gesehen, zustand } = dort()
  const neu = als('neu')
  const reichweite = { art: 'umkreis', km: 25 }
  const zwei = await Promise.all(
    [1, 2].map(() => neu('POST', '/me/erlebnisse', { ...plan(), reichweite }, 'a')),
  )
  // The reply was lost and the call came again.
  expect(new Set(zwei.map(({ daten }) => daten.id)).size).toBe(1)
  await neu('POST', '/me/erlebnisse', { ...plan(), titel: 'Und noch eins', reichweite })
  expect(await gesehen('anna')).toEqual(['Wer kommt mit an den See?', 'Und noch eins'])
  expect(await gesehen('ben')).toEqual([])
  expect(Object.values(zustand.push.glocke).map(({ an, art }) => [an, art])).toEqual([
    ['anna', 'erlebnis.neu'],
  ])
})

test.each<[string, object, number]>([
  ['in a topic that is not the member’s', { raum: 'velo' }, 403],
  ['in a protected one before the selfie is confirmed', { raum: 'gesundheit' }, 403],
  ['in the past', { start: '2027-05-01T10:00:00Z' }, 400],
  ['without a title', { titel: ' ab ' }, 400],
  ['at a place that is not public', { oeffentlicher_ort: false }, 400],
  ['at a business that there is not', { treffpunkt_partner_id: 'constructor' }, 400],
  ['for people who are none', { alter_von: 50, alter_bis: 20 }, 400],
])('nobody plans anything %s', async (_, falsch, status) => {
  const { als, zustand } = dort()
  ankreuzen(zustand, 'neu', 'gesundheit')
  expect((await als('neu')('POST', '/me/erlebnisse', { ...plan(), ...falsch })).status).toBe(status)
  expect(zustand.experiences.erlebnisse).toEqual({})
})

test('a protected topic keeps no costs, families or travels; a deadline that is near leaves time to answer', async () => {
  const { als, zustand } = dort()
  const werkzeuge = {
    ...{ kosten_betrag: 12.5, kosten_waehrung: 'CHF', kosten_text: 'Benzin', kindertauglich: true },
    ...{ mehrtaegig: true, unterkunft: 'Zelt', mindestens: 3, mindest_frist_stunden: 48, niveau: 'mittel' },
  }
  ankreuzen(zustand, 'anna', 'gesundheit')
  const anlegen = async (raum: string) => {
    const { daten } = await als('anna')('POST', '/me/erlebnisse', { ...plan(), raum, ...werkzeuge })
    return zustand.experiences.erlebnisse[daten.id]
  }
  const offen = await anlegen('wandern')
  expect(offen).toMatchObject({ kosten: { betrag: 12.5 }, kindertauglich: true, unterkunft: 'Zelt' })
  expect(offen?.frist).toBeGreaterThan(jetzt() + TAG / 3)
  werkzeuge.mindest_frist_stunden = 20
  const knapp = await anlegen('wandern')
  expect((knapp?.start ?? 0) - (knapp?.frist ?? 0)).toBe(20 * 3600_000)
  const privat = await anlegen('gesundheit')
  expect(privat).toMatchObject({ niveau: 'mittel', mindestens: 3 })
  for (const was of ['kosten', 'kindertauglich', 'mehrtaegig', 'unterkunft', 'tage']) {
    expect(privat).not.toHaveProperty(was)
  }
})

test('a hint of something near reaches nobody far away, who finds it all the same', async () => {
  const { als, gesehen, zustand } = dort()
  await als('neu')('POST', '/me/erlebnisse', { ...plan(), reichweite: { art: 'international' } })
  expect((await gesehen('ben')).length).toBe(1)
  expect(Object.values(zustand.push.glocke).map(({ an }) => an)).toEqual(['anna'])
})

test('nothing waits for more people than there are seats', async () => {
  const { als, zustand } = dort()
  const { id } = (await als('neu')('POST', '/me/erlebnisse', { ...plan(), plaetze: 2, mindestens: 4 })).daten
  expect(zustand.experiences.erlebnisse[id]?.mindestens).toBe(2)
})

test('of typed places a tour’s map knows the towns at home, and takes no other name for one', async () => {
  const { als } = dort()
  const zwischenhalte = ['Weggis Schiffsteg', 'Café Rom'].map((name) => ({ name }))
  const tour = { ...plan(), art: 'tour', zwischenhalte }
  const { id } = (await als('neu')('POST', '/me/erlebnisse', tour)).daten
  const { route, zwischenhalte: halte, treffpunkt } = (await als('anna')('GET', `/me/erlebnisse/${id}`)).daten
  expect(route).toMatchObject({ voll: false, luftlinie: true })
  // What leaves out a part of the way is no length of it.
  expect(route).not.toHaveProperty('km')
  expect(halte.map(({ lat }: { lat?: number }) => Math.round(lat ?? 0))).toEqual([47, 0])
  expect(treffpunkt).not.toHaveProperty('lat')
})

test('a calendar follows what its member has planned, until a new link or the end of its device ends it', async () => {
  const { als, zustand } = dort()
  const anna = als('anna')
  ankreuzen(zustand, 'anna', 'gesundheit')
  const titel = 'Kaffee, Kuchen; und ein langer, langer Spaziergang rund um den ganzen Rotsee'
  await anna('POST', '/me/erlebnisse', { ...plan(), titel })
  await anna('POST', '/me/erlebnisse', { ...plan(), titel: 'Selbsthilfe', raum: 'gesundheit' })
  const abo = async () => new URL((await anna('POST', '/me/erlebnis-kalender-abo')).daten.url).pathname
  const alt = await abo()
  const { daten, status } = await als()('GET', alt)
  expect(status).toBe(200)
  expect(daten.split('\r\n').every((zeile: string) => Buffer.byteLength(zeile) <= 75)).toBe(true)
  const offen = daten.replaceAll('\r\n ', '')
  expect(offen).toContain(`SUMMARY:${titel.replace(/[,;]/g, '\\$&')}\r\n`)
  expect(offen).toContain('DTSTART:20270602T100000Z')
  expect(offen).toContain('SUMMARY:VELUN-Treffen')
  expect(offen).not.toContain('Selbsthilfe')
  const neu = await abo()
  expect([(await als()('GET', alt)).status, (await als()('GET', neu)).status]).toEqual([404, 200])

  // Whoever had her phone open for a moment keeps nothing of it; a device of her own that stays keeps its calendar.
  const lockt = async (wer: typeof anna) => {
    const geraete: { id: string; diese: boolean }[] = (await wer('GET', '/me/sessions')).daten
    for (const { id, diese } of geraete) if (!diese) await wer('DELETE', `/me/sessions/${id}`)
    return (await als()('GET', neu)).status
  }
  expect([await lockt(anna), await lockt(als('anna'))]).toEqual([200, 404])
})

test('how far it is to a place without a town tells nobody where in their town the host lives', async () => {
  const { als, zustand } = dort()
  const anna = als('anna')
  const orte = []
  for (const [lat, lon] of [
    [47.05, 8.26],
    [47.07, 8.29],
  ]) {
    await anna('PUT', '/me/standort', { enabled: true, radius_km: 50, lat, lon })
    const { id } = (await anna('POST', '/me/erlebnisse', { ...plan(), treffpunkt_name: 'Alte Eiche' })).daten
    orte.push(zustand.experiences.erlebnisse[id]?.punkt)
  }
  expect(orte[0]).toHaveLength(2)
  expect(orte[1]).toEqual(orte[0])
})

test('a business’s offer is told those alone who want to hear of offers, and shown all near it', async () => {
  const { als, gesehen, mitglied, zustand } = dort()
  for (const wer of ['anna', 'cleo']) mitglied(wer).konto.email = `${wer}@beispiel.ch`
  Object.assign(zustand.profile.cleo ?? {}, { standort: zustand.profile.anna?.standort })
  ankreuzen(zustand, 'cleo', 'wandern')
  await als('anna')('PUT', '/me/partner-angebote', { an: true, version: 'v1' })
  zustand.partner.betriebe.huette = {
    name: 'Hütte',
    ort: 'Kriens',
    punkt: [47.03, 8.28],
    leistungen: [],
  } as never
  anbieten(zustand, 'huette', 'wandern', 'Raclette')
  expect(Object.values(zustand.mitteilungen).map(({ an, daten }) => [an, daten.art])).toEqual([
    ['anna', 'erlebnis.angebot'],
  ])
  expect(zustand.auth.ausgang).toMatchObject([{ an: 'anna@beispiel.ch', kanal: 'email' }])
  expect([await gesehen('anna'), await gesehen('cleo'), await gesehen('ben')]).toEqual([
    ['Raclette'],
    ['Raclette'],
    [],
  ])
})

test('what is planned from within a member’s own room is for those in it alone', async () => {
  const { als, chat, gesehen, zustand } = dort()
  chat(['anna', 'neu'], { id: 'k_7', art: 'gruppe', raum: 'wandern', name: 'Suchtfrei' })
  expect((await als('ben')('POST', '/me/erlebnisse', { ...plan(), kunden_raum: '7' })).status).toBe(404)
  expect((await als('anna')('POST', '/me/erlebnisse', { ...plan(), kunden_raum: '7' })).status).toBe(200)
  expect([await gesehen('neu'), await gesehen('ben')]).toEqual([[plan().titel], []])
  expect(Object.values(zustand.mitteilungen).map(({ an }) => an)).toEqual(['neu'])
})
