import { TAG } from '../bremsen'
import { LEER } from '../experiences/leer'
import { faelligesTun } from '../faellig'
import { probe } from '../probe'
import { rundeAendern } from '../rooms/runden/runde'
import { jetzt, uhrStellen, verstreichen } from '../uhr'
import { anfrageBeantworten } from './anfragen'
import { buchungBeantworten, erschienen, slotAbsagen } from './buchen'
import { tagNach, wanduhr, zeitpunkt } from './ortszeit'
import type { Betrieb } from './typen'

afterEach(() => uhrStellen(0))

/** Puts the back end's clock at this moment. */
const um = (zeit: string) => uhrStellen(Date.parse(zeit) - Date.now())

/** A café with two seats at noon, each day. */
function cafe(mit: Partial<Betrieb> = {}) {
  const alles = probe()
  const { zustand, mitglied } = alles
  for (const wer of ['anna', 'ben', 'cleo']) mitglied(wer)
  zustand.partner.betriebe.cafe = {
    ...{ name: 'Café', kategorie: 'bar_cafe', hauptsparte: 'gastro', ort: 'Bern', punkt: [46.95, 7.44] },
    ...{ zone: 'Europe/Zurich', zeiten: [{ tage: [0, 1, 2, 3, 4, 5, 6], von: '12:00', bis: '13:00' }] },
    leistungen: [{ id: 'tisch', titel: 'Tisch', plaetze: 2 }],
    ...{ aktionen: [], fotos: 0, sterne: { summe: 0, anzahl: 0 }, abgesagt: {}, ohneRaum: {} },
    ...{ token: 'ein-code-aus-24-zeichen-', email: 'hallo@cafe.example', gezeigt: 0, angesehen: 0 },
    ...mit,
  }
  const slots = async () => (await alles.als()('GET', '/partner/cafe/slots')).daten.slots
  const buchungen = async (wer: string) =>
    (await alles.als(wer)('GET', '/me/partner-buchungen')).daten.buchungen
  const buchen = async (wer: string, personen: number, mehr = {}) => {
    const [erster] = await slots()
    return alles.als(wer)('POST', `/partner/cafe/slots/${erster.id}/buchen`, { personen, ...mehr })
  }
  return { ...alles, slots, buchungen, buchen }
}

test.each([
  ['2027-03-27', '12:00', '2027-03-27T11:00:00.000Z'],
  ['2027-03-28', '12:00', '2027-03-28T10:00:00.000Z'],
  ['2027-03-28', '01:30', '2027-03-28T00:30:00.000Z'],
  ['2027-03-28', '02:30', undefined],
  ['2027-10-31', '02:30', '2027-10-31T00:30:00.000Z'],
  ['2027-10-31', '03:00', '2027-10-31T02:00:00.000Z'],
])('the clock on the wall on %s at %s', (tag, uhr, zeit) => {
  const wann = zeitpunkt(tag, uhr, 'Europe/Zurich')
  expect(wann && new Date(wann).toISOString()).toBe(zeit)
})

test('noon stays noon across the change to summer time', async () => {
  um('2027-03-27T08:00:00Z')
  const { slots } = cafe()
  expect((await slots()).slice(0, 2)).toMatchObject([
    { start_lokal: '27.03.2027 12:00', start: '2027-03-27T11:00:00.000Z' },
    { start_lokal: '28.03.2027 12:00', start: '2027-03-28T10:00:00.000Z' },
  ])
})

test('of two who go for the last place one gets it, and gives it back by cancelling', async () => {
  const { als, slots, buchen, buchungen } = cafe()
  expect((await buchen('anna', 1)).status).toBe(200)
  const beide = await Promise.all([buchen('ben', 1), buchen('cleo', 1)])
  expect(beide.map(({ status }) => status).sort()).toEqual([200, 409])
  expect(beide.find(({ status }) => status === 409)?.daten.fehler).toBe(
    'Inzwischen sind alle Plätze vergeben.',
  )
  expect((await slots())[0].frei).toBe(0)

  const [{ id }] = await buchungen('anna')
  expect((await als('ben')('POST', `/me/partner-buchungen/${id}/stornieren`)).status).toBe(409)
  expect((await als('anna')('POST', `/me/partner-buchungen/${id}/stornieren`)).status).toBe(200)
  expect((await slots())[0].frei).toBe(1)
})

test.each([
  [{ personen_min: 4 }, 2, 200],
  [{ personen_min: 4 }, 1, 400],
  [{ personen_max: 1 }, 2, 400],
  [{}, 3, 409],
  [{}, 1.5, 400],
])('an offer for %j and %d people: %d', async (leistung, personen, status) => {
  const { buchen } = cafe({ leistungen: [{ id: 'tisch', titel: 'Tisch', plaetze: 2, ...leistung }] })
  expect((await buchen('anna', personen)).status).toBe(status)
})

test('the business answers, calls a slot off, and the guest hears of it', async () => {
  const { als, buchen, buchungen, slots, zustand, mitglied } = cafe()
  mitglied('anna').konto.email = 'anna@velun.example'
  await buchen('anna', 2)
  const [{ id }] = await buchungen('anna')
  zustand.auth.ausgang = []
  // Two taps tell them once.
  for (let i = 0; i < 2; i++) buchungBeantworten(zustand, id, 'bestaetigt', 'Bis bald!')
  expect((await buchungen('anna'))[0]).toMatchObject({ status: 'bestaetigt', antwort: 'Bis bald!' })
  expect(zustand.auth.ausgang).toMatchObject([{ an: 'anna@velun.example' }])

  const [{ id: slot }] = await slots()
  slotAbsagen(zustand, 'cafe', slot)
  expect(() => slotAbsagen(zustand, 'cafe', 'x'.repeat(300_000))).toThrow('Diesen Termin gibt es nicht mehr.')
  expect(Object.keys(zustand.partner.betriebe.cafe?.abgesagt ?? {})).toEqual([slot])
  expect((await buchungen('anna'))[0]).toMatchObject({ status: 'storniert', kann_stornieren: false })
  const { benachrichtigungen } = (await als('anna')('GET', '/me/benachrichtigungen')).daten
  expect(benachrichtigungen[0]).toMatchObject({ ziel: '/partner/cafe/karte' })
  expect(() => erschienen(zustand, id)).toThrow()
  expect((await buchen('ben', 1)).status).toBe(409)
})

test('whoever has their account deleted gives back the places, and the business hears of it', async () => {
  const { als, buchen, slots, zustand, lager } = cafe()
  await buchen('anna', 1)
  await buchen('ben', 1)
  const datum = tagNach(wanduhr(jetzt(), 'Europe/Zurich').slice(0, 10), 40)
  await als('anna')('POST', '/partner/cafe/anfrage', { datum, zeit: '', personen: 12 })
  for (const anfrage of Object.values(zustand.partner.anfragen)) anfrage.status = 'angenommen'
  zustand.auth.ausgang = []
  expect((await als('anna')('GET', '/me/loeschung')).daten.abgesagt).toEqual(['Café', 'Café'])
  await als('anna')('POST', '/me/loeschung', {})
  const anCafe = () =>
    zustand.auth.ausgang.flatMap(({ an, text }) => (an === 'hallo@cafe.example' ? text.split(':')[0] : []))
  faelligesTun(lager)
  faelligesTun(lager)
  expect((await slots())[0].frei).toBe(1)
  expect(anCafe()).toEqual(['Storniert'])
  // For what is further off she may still think better of it.
  verstreichen(TAG)
  faelligesTun(lager)
  expect(anCafe()).toEqual(['Zurückgezogen', 'Storniert'])
})

test('a request gets another day proposed, which alone who asked accepts, once', async () => {
  const { als, zustand } = cafe()
  const morgen = tagNach(wanduhr(jetzt(), 'Europe/Zurich').slice(0, 10), 1)
  const anfragen = (datum: string, zeit: string) =>
    als('anna')('POST', '/partner/cafe/anfrage', { datum, zeit, personen: 12, nachricht: '' })
  expect((await anfragen(morgen, '25:99')).status).toBe(400)
  expect((await anfragen('2020-02-02', '')).status).toBe(400)
  expect((await anfragen(morgen, '19:00')).status).toBe(200)
  const meine = async () => (await als('anna')('GET', '/me/partner-anfragen')).daten.anfragen
  const [{ id, kann_vorschlag_annehmen }] = await meine()
  expect(kann_vorschlag_annehmen).toBe(false)

  zustand.mitteilungen = {}
  for (let i = 0; i < 2; i++) {
    anfrageBeantworten(zustand, id, { datum: tagNach(morgen, 1), zeit: '18:00' }, '')
  }
  expect(Object.keys(zustand.mitteilungen)).toHaveLength(1)
  const annehmen = async (wer: string) =>
    (await als(wer)('POST', `/me/partner-anfragen/${id}/vorschlag-annehmen`)).status
  expect([await annehmen('ben'), await annehmen('anna'), await annehmen('anna')]).toEqual([409, 200, 409])
  expect(await meine()).toMatchObject([{ status: 'angenommen', datum: tagNach(morgen, 1), zeit: '18:00' }])
})

test('what a business has accepted can still be given back, until its time has come', async () => {
  um('2027-05-04T08:00:00Z')
  const { als, zustand } = cafe()
  const anna = als('anna')
  await anna('POST', '/partner/cafe/anfrage', { datum: '2027-05-05', zeit: '19:00', personen: 12 })
  const meine = async () => (await anna('GET', '/me/partner-anfragen')).daten.anfragen[0]
  const { id } = await meine()
  anfrageBeantworten(zustand, id, { datum: '2027-05-06', zeit: '10:00' }, 'Am 5. sind wir voll')
  um('2027-05-06T07:00:00Z')
  await anna('POST', `/me/partner-anfragen/${id}/vorschlag-annehmen`)
  const angenommen = await meine()
  expect(angenommen).toMatchObject({ status: 'angenommen', datum: '2027-05-06', kann_zurueckziehen: true })
  expect(angenommen.antwort).toBeUndefined()
  um('2027-05-06T08:01:00Z')
  expect((await meine()).kann_zurueckziehen).toBe(false)
  um('2027-05-06T07:59:00Z')
  zustand.auth.ausgang = []
  expect((await anna('POST', `/me/partner-anfragen/${id}/zurueckziehen`)).status).toBe(200)
  expect(zustand.auth.ausgang).toMatchObject([{ an: 'hallo@cafe.example' }])
})

test('what nobody has answered ends with its time, and the guest hears so once', async () => {
  um('2027-05-04T08:00:00Z')
  const { als, buchen, buchungen, zustand, lager } = cafe()
  const anna = als('anna')
  await buchen('anna', 1)
  for (const zeit of ['11:00', '']) {
    await anna('POST', '/partner/cafe/anfrage', { datum: '2027-05-04', zeit, personen: 12 })
  }
  const [frueh = '', offen = ''] = Object.keys(zustand.partner.anfragen)
  anfrageBeantworten(zustand, offen, { datum: '2027-05-06', zeit: '' }, '')
  const gehoert = () =>
    Object.values(zustand.push.glocke).filter(({ art }) => art === 'buchung.antwort').length
  const staende = async () => {
    faelligesTun(lager)
    const { anfragen } = zustand.partner
    return [(await buchungen('anna'))[0].status, anfragen[frueh]?.status, anfragen[offen]?.status, gehoert()]
  }
  expect(await staende()).toEqual(['offen', 'offen', 'offen', 1])
  um('2027-05-04T10:01:00Z')
  expect(await staende()).toEqual(['abgelehnt', 'abgelehnt', 'offen', 3])
  const [{ id }] = await buchungen('anna')
  expect(() => buchungBeantworten(zustand, id, 'bestaetigt', '')).toThrow()
  // She is at the table all the same.
  expect((await anna('POST', '/me/checkin/ein-code-aus-24-zeichen-', {})).daten.buchungen).toEqual([id])
  um('2027-05-05T10:00:00Z')
  expect(() => anfrageBeantworten(zustand, offen, 'angenommen', '')).toThrow()
  um('2027-05-06T21:58:00Z')
  expect((await staende())[2]).toBe('offen')
  um('2027-05-06T22:00:00Z')
  expect((await staende()).slice(2)).toEqual(['abgelehnt', 4])
})

test('a bar is open until the next morning: its night is one evening', async () => {
  const zeiten = [{ tage: [5], von: '22:00', bis: '02:00' }]
  um('2027-05-07T20:30:00Z')
  const { als, slots, buchungen } = cafe({ zeiten, vorteil: 'Ein Bier' })
  const beginne = async () =>
    (await slots()).slice(0, 3).map(({ start_lokal }: { start_lokal: string }) => start_lokal)
  expect(await beginne()).toEqual(['07.05.2027 23:00', '08.05.2027 00:00', '08.05.2027 01:00'])
  const anna = als('anna')
  const [, , letzter] = await slots()
  await anna('POST', `/partner/cafe/slots/${letzter.id}/buchen`, { personen: 2 })
  const hier = async () => (await anna('POST', '/me/checkin/ein-code-aus-24-zeichen-', {})).daten
  // Early in the evening it is too soon for the table at one.
  expect(await hier()).toMatchObject({ schon: false, buchungen: [] })
  um('2027-05-07T22:30:00Z')
  expect(await beginne()).toEqual(['08.05.2027 01:00', '14.05.2027 22:00', '14.05.2027 23:00'])
  expect(await hier()).toMatchObject({ schon: true, buchungen: [(await buchungen('anna'))[0].id] })
})

test('nobody books a business out alone, neither by slots nor by requests', async () => {
  const { als, slots, buchungen } = cafe()
  const [anna, ben] = [als('anna'), als('ben')]
  const alle: { id: string }[] = await slots()
  const buchen = async (wer: typeof anna, i: number) =>
    (await wer('POST', `/partner/cafe/slots/${alle[i]?.id}/buchen`, { personen: 2 })).status
  const fragen = async () =>
    (
      await anna('POST', '/partner/cafe/anfrage', {
        datum: tagNach(wanduhr(jetzt(), 'UTC').slice(0, 10), 9),
        personen: 2,
      })
    ).status
  expect([await buchen(anna, 0), await buchen(anna, 1), await buchen(anna, 2)]).toEqual([200, 200, 200])
  expect([await fragen(), await fragen(), await fragen(), await buchen(anna, 3)]).toEqual([
    200, 200, 409, 409,
  ])
  expect(await buchen(ben, 3)).toBe(200)
  const [{ id }] = await buchungen('anna')
  await anna('POST', `/me/partner-buchungen/${id}/stornieren`)
  expect(await buchen(anna, 4)).toBe(200)
})

test('who takes part in an experience sees what is booked for it, until they leave', async () => {
  const { als, buchen, buchungen, zustand } = cafe()
  const dabei = { stand: 'dabei', zeigen: true } as const
  zustand.experiences.erlebnisse.znacht = {
    ...LEER,
    ...{ titel: 'Znacht', raum: 'kochen', plaetze: 9, start: jetzt(), ende: jetzt() + 9e8 },
    leute: { anna: dabei, ben: dabei },
  }
  expect((await buchen('cleo', 1, { erlebnis_id: 'znacht' })).status).toBe(400)
  // As many as take part, where the call names no number.
  expect((await buchen('anna', 0, { erlebnis_id: 'znacht' })).status).toBe(200)
  expect(await buchungen('ben')).toMatchObject([
    { personen: 2, eigene: false, erlebnis_id: 'znacht', kann_stornieren: false },
  ])
  expect(await buchungen('cleo')).toEqual([])
  await als('ben')('POST', '/me/erlebnisse/znacht/teilnahme-zuruecknehmen')
  expect(await buchungen('ben')).toEqual([])
})

test('a check-in keeps the day’s booking, counts once a day, and is refused from afar', async () => {
  um('2027-05-04T08:00:00Z')
  const { als, buchen, buchungen, zustand } = cafe({ vorteil: 'Ein Guetzli' })
  await buchen('anna', 1)
  const hier = (body: object) => als('anna')('POST', '/me/checkin/ein-code-aus-24-zeichen-', body)
  expect((await hier({ lat: 47.38, lon: 8.54, name_teilen: false })).status).toBe(403)
  const { daten } = await hier({ lat: 46.96, lon: 7.45, name_teilen: false })
  expect(daten).toMatchObject({ vorteil: 'Ein Guetzli', schon: false, bewertet: false })
  expect(daten.buchungen).toHaveLength(1)
  expect(JSON.stringify(zustand.partner.besuche)).not.toContain('46.96')
  expect((await buchungen('anna'))[0]).toMatchObject({ erschienen: true, kann_stornieren: false })
  expect((await hier({})).daten).toMatchObject({ id: daten.id, schon: true })
  expect(() => buchungBeantworten(zustand, daten.buchungen[0], 'abgelehnt', '')).toThrow()

  const bewerten = (wer: string) =>
    als(wer)('POST', `/me/partner-checkins/${daten.id}/bewertung`, { sterne: 4, text: '' })
  expect((await bewerten('ben')).status).toBe(404)
  await bewerten('anna')
  await bewerten('anna')
  expect((await als()('GET', '/partner/cafe')).daten.bewertung).toEqual({ sterne: '4.0', anzahl: 1 })

  // After the visit Pimo asks how it was.
  const karten = async () => (await als('anna')('GET', '/me/pimo/karten')).daten.karten
  expect(await karten()).toEqual([])
  um('2027-05-04T11:00:00Z')
  expect((await als('anna')('GET', '/me/partner-checkins')).daten.checkins[0].gueltig).toBe(false)
  expect(await karten()).toMatchObject([{ art: 'nachher', ziel: 'partner', ziel_id: daten.id }])
  await als('anna')('POST', '/me/pimo/nachher', { ziel: 'partner', ziel_id: daten.id, wieder: true })
  expect(await karten()).toEqual([])
})

test('the map gets what lies in its stretch, of the chosen kind', async () => {
  const { als } = probe({ demo: true })
  const namen = async (frage: string) =>
    (await als()('GET', `/partner/karte?${frage}`)).daten.partner.map(({ id }: { id: string }) => id)
  expect(await namen('bbox=8.9000,45.9000,9.0000,46.1000&limit=1000')).toEqual(['lido_lugano'])
  expect(await namen('bbox=7.4000,46.9000,7.5000,47.0000&sparte=gastro,kultur')).toEqual([
    'lindenhof',
    'kino_rosa',
  ])
  expect((await als()('GET', '/partner/karte?bbox=5,45,11,48&limit=3')).daten).toMatchObject({ mehr: true })
})

test.each([
  ['2027-06-01', 'Zwei Kuchen'],
  ['2027-05-31', undefined],
])('an offer until %s shows on the first of June as %s, wherever the business does', async (bis, angebot) => {
  uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now())
  const { als } = cafe({ angebot: 'Zwei Kuchen', angebot_bis: bis })
  const anna = als('anna')
  const [hier, nahe] = [{ lat: 46.95, lon: 7.44 }, 'lat=46.95&lon=7.44']
  const orte = [
    (await anna('GET', '/partner/cafe')).daten,
    (await anna('GET', '/partner/karte?bbox=7,46,8,47')).daten.partner[0],
    (await anna('GET', `/partner/naehe?${nahe}`)).daten.partner[0],
    (await anna('POST', '/partner/entlang', { punkte: [hier], km_radius: 5 })).daten.partner[0],
  ]
  expect(orte.map((ort) => ort.angebot)).toEqual(orte.map(() => angebot))
})

test('a business asks its guests into its room, but not whom its host has sent away', async () => {
  const { als, zustand, mitglied, chat } = cafe({ raum: 'k_stamm' })
  const raum = chat(['ben'], { id: 'k_stamm', art: 'gruppe', raum: 'kochen', name: 'Stamm' })
  const rein = (wer: string) => als(wer)('POST', '/me/partner-raum-frage/cafe', { ja: true })
  const da = async (wer: string) =>
    (await als(wer)('POST', '/me/checkin/ein-code-aus-24-zeichen-', {})).daten.raum_frage
  expect((await rein('anna')).status).toBe(403)
  expect(await da('anna')).toMatchObject({ chat: 'k_stamm', raum: 'Stamm' })
  await rein('anna')
  expect(raum.leute).toEqual(['ben', mitglied('anna').id])
  expect(await da('anna')).toBeUndefined()
  rundeAendern(zustand, raum).entfernt.cleo = 1
  expect(await da('cleo')).toBeUndefined()
  expect((await rein('cleo')).status).toBe(403)
})
