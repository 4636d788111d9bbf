import type { Plankarte, Planvorschlag } from '../../../src/pimo/planen/typen'
import { probe } from '../../probe'
import { demoBetriebe } from '../../saat/betriebe/betriebe'
import { uhrStellen } from '../../uhr'
import { ARTEN } from './arten'
import { vorhabenVon } from './vorhaben'

// A Tuesday, at noon in Switzerland.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

const FREITAG = '2027-06-04'

/** Anna lives in Bern and is friends with Lea, Mia, and two Toms. */
function dort({ betriebe = true, zuhause = true } = {}) {
  const alle = probe()
  const { mitglied, zustand, als } = alle
  mitglied('anna')
  if (zuhause)
    Object.assign(zustand.profile.anna ?? {}, { standort: { wo: { lat: 46.95, lon: 7.44 }, radius_km: 50 } })
  for (const [wer, display_name] of Object.entries({
    lea: 'Lea',
    mia: 'Mia',
    tom1: 'Tom Frei',
    tom2: 'Tom Graf',
  })) {
    mitglied(wer, { konto: { display_name } })
    zustand.friends.freundschaften[`anna-${wer}`] = { von: 'anna', an: wer, seit: 1, eng: [] } as never
  }
  mitglied('noah')
  if (betriebe) demoBetriebe(zustand)
  const anna = als('anna')
  const sagen = async (text: string, plan_id = ''): Promise<Planvorschlag> =>
    (await anna('POST', '/me/pimo/planen', { text, plan_id })).daten
  const bestaetigen = (plan: Planvorschlag, mehr = {}) => {
    const { art: _, raum_text, hinweise, ...entwurf } = karte(plan, 'entwurf') ?? ({} as never)
    return anna('POST', '/me/pimo/planen/bestaetigen', {
      ...{ plan_id: plan.plan_id, bestaetigt: true, treffpunkt_name: '', oeffentlicher_ort: false },
      ...entwurf,
      ...mehr,
    })
  }
  return { ...alle, anna, sagen, bestaetigen }
}

const karte = <A extends Plankarte['art']>({ karten = [] }: Planvorschlag, art: A) =>
  karten.find((eine): eine is Extract<Plankarte, { art: A }> => eine.art === art)

test.each([
  ['de', 'Mittagessen mit Lea am Freitag'],
  ['de', 'Am Freitagmittag essen mit Lea'],
  ['fr', 'Manger avec Lea vendredi à midi'],
  ['it', 'Venerdì a pranzo con Lea'],
  ['en', 'Lunch with Lea on Friday'],
  ['tr', "Cuma günü Lea'yla öğle yemeği"],
  ['es', 'Almuerzo con Lea el viernes'],
  ['pt', 'Almoçar com a Lea na sexta-feira'],
  ['nl', 'Vrijdag lunchen met Lea'],
  ['pl', 'W piątek obiad z Leą'],
  ['hi', 'शुक्रवार को Lea के साथ दोपहर का खाना'],
  ['hi', 'शुक्रवार को लिया के साथ दोपहर का खाना'],
  ['ru', 'Пообедать с Леей в пятницу'],
  // Whoever has the app in German may still write in English.
  ['de', 'Lunch with Lea on Friday at noon'],
])('%s: "%s" is lunch with Lea on Friday', async (language, satz) => {
  const { mitglied, sagen } = dort()
  mitglied('anna').konto.language = language
  const plan = await sagen(satz)
  const entwurf = karte(plan, 'entwurf')
  expect(entwurf).toMatchObject({ partner_id: 'lindenhof', weg: 'kalender', freunde: ['lea'], personen: 2 })
  expect(entwurf?.start).toBe(`${FREITAG}T09:30:00.000Z`)
})

test.each([
  ['de', 'Kaffee mit Mia morgen um 15 Uhr', '2027-06-02T13:00'],
  ['de', 'Kaffee übermorgen um halb', '2027-06-03T13:00'],
  ['de', 'Kaffee am 12.6. um 14:30', '2027-06-12T12:30'],
  ['de', 'Kaffee am 12. Juni um 14.30 Uhr', '2027-06-12T12:30'],
  ['de', 'Kaffee nächste Woche Donnerstag', '2027-06-10T13:00'],
  ['de', 'Kaffee am Dienstag um 11', '2027-06-08T09:00'],
  ['de', 'Kaffee am Wochenende, 10 Uhr', '2027-06-05T08:00'],
  ['de', 'Kaffee heute Abend um 7', '2027-06-01T17:00'],
  ['de', 'Kaffee am 3. Januar um 10 Uhr', '2028-01-03T09:00'],
  ['de', 'Ausflug heute', '2027-06-01T11:00'],
  ['de', 'Essen am Freitag um halb acht', '2027-06-04T17:30'],
  ['de', 'Wandern am Samstag um acht', '2027-06-05T06:00'],
  ['de', 'Essen um 7 am Freitag', '2027-06-04T17:00'],
  ['de', 'Sa 14 Uhr Kaffee mit Mia', '2027-06-05T12:00'],
  ['de', 'Pizza heute, so um 20 Uhr', '2027-06-01T18:00'],
  ['de', 'Abendessen am 4. mit Lea', '2027-06-04T17:00'],
  ['fr', 'Dîner le 4 avec Lea', '2027-06-04T17:00'],
  ['de', 'Joggen am Samstag um 9', '2027-06-05T07:00'],
  ['de', 'Kino am Samstag um 9', '2027-06-05T19:00'],
  ['de', 'Tennis am Samstag, 14-16 Uhr', '2027-06-05T12:00'],
  ['de', 'Sauna in drei Tagen', '2027-06-04T13:00'],
  ['de', 'Sauna am Freitag in zwei Wochen', '2027-06-18T13:00'],
  ['fr', 'Dîner vendredi à huit heures et demie', '2027-06-04T18:30'],
  ['fr', 'Aller à une expo samedi après-midi', '2027-06-05T13:00'],
  ['en', 'Coffee on June 12 at 3 pm', '2027-06-12T13:00'],
  ['pl', 'Kolacja 12 czerwca o ósmej', '2027-06-12T18:00'],
  ['hi', 'कल रात का खाना साढ़े 7 बजे', '2027-06-02T17:30'],
])('%s: "%s" begins at %s', async (language, satz, start) => {
  const { mitglied, sagen } = dort({ betriebe: false })
  mitglied('anna').konto.language = language
  expect(karte(await sagen(satz), 'entwurf')?.start).toBe(`${start}:00.000Z`)
})

test.each([
  ['de', 'Dinner für 4 am Freitag', 4],
  ['de', 'Znacht zu viert am Freitag um 8', 4],
  ['de', 'Am Freitag essen mit Lea und Mia, wir sind fünf', 5],
  ['de', 'Am Freitag essen mit drei Freunden', 4],
  ['de', 'Essen mit Lea am Freitag für 19 Uhr', 2],
  ['de', 'Ausflug für drei Tage am Freitag', 1],
  ['en', 'Dinner for four on Friday', 4],
  ['fr', 'Dîner pour 4 personnes vendredi', 4],
  ['pl', 'Kolacja we czworo w piątek', 4],
  ['hi', 'शुक्रवार को 4 लोगों के लिए रात का खाना', 4],
])('%s: "%s" is for %i', async (language, satz, personen) => {
  const { mitglied, sagen } = dort()
  mitglied('anna').konto.language = language
  const plan = await sagen(satz)
  expect(karte(plan, 'entwurf')).toMatchObject({ personen })
  expect(karte(plan, 'freunde')?.hinweis).toBeUndefined()
})

test.each([
  ['de', 'ohne Luca mit Mia am Freitag essen', 4, 'mia', 2],
  ['de', 'Am Fritig mit Mia essen, aber nicht mit Luca', 4, 'mia', 2],
  ['de', 'Donnerstag nicht, aber Freitag könnte ich mit Lea ins Kino', 4, 'lea', 2],
  ['de', 'Morgen nicht vor 19 Uhr mit Mia essen', 2, 'mia', 2],
  ['de', 'Am Freitag, den 18., Pizza z dritt, nicht mit dem Luca', 18, '', 3],
  ['es', 'Cena el viernes con Mia, no más con Luca', 4, 'mia', 2],
  ['pt', 'Jantar sexta com a Mia, já não com o Luca', 4, 'mia', 2],
  ['de', 'Wollen wir nicht am Freitag mit Mia essen?', 4, 'mia', 2],
  ['de', 'Essen mit Luca und meiner Mutter am donerstag', 3, 'luca', 3],
  ['de', 'Kaffee mit Noah am Mäntig', 7, '', 2],
  ['en', "Thursday doesn't work for me, but Friday dinner with Lea would", 4, 'lea', 2],
  ['fr', 'Un dîner avec Mia vendredi, mais pas avec Luca', 4, 'mia', 2],
  ['it', 'Cena con mia madre domenica', 6, '', 2],
  ['pl', 'Nie w czwartek, w piątek kolacja z Leą', 4, 'lea', 2],
  ['tr', 'Perşembe değil, cuma annemle yemek', 4, '', 2],
  ['hi', 'गुरुवार नहीं, शुक्रवार को Lea के साथ खाना', 4, 'lea', 2],
])('%s: "%s" is on the %ith of June with %s, for %i', async (language, satz, tag, mit, personen) => {
  const { mitglied, sagen, chat } = dort()
  mitglied('anna').konto.language = language
  // A match is known by name like a friend.
  mitglied('luca')
  chat(['anna', 'luca'])
  const entwurf = karte(await sagen(satz), 'entwurf')
  expect(entwurf).toMatchObject({ freunde: mit ? [mit] : [], personen })
  expect(new Date(entwurf?.start ?? 0).getUTCDate()).toBe(tag)
})

test('without a day nothing is booked, whatever hour a meal has; the hour stays', async () => {
  const { sagen } = dort()
  const plan = await sagen('Znacht um halb acht mit Mia im Februar')
  expect(plan).toMatchObject({ nachfrage: { was: 'wann' }, karten: [] })
  const am = await sagen('12.2.', plan.plan_id)
  expect(karte(am, 'entwurf')?.start).toBe('2028-02-12T18:30:00.000Z')
})

test.each([
  ['Am Freitag mit Mia zu Mittag essen', 'Zu Mittag essen'],
  ['Am Freitag Mittagessne mit Mia', 'Mittagessen'],
  ['Fussballspiel am Freitag', 'Fussballspiel'],
])('friends read "%s" as "%s"', async (satz, titel) => {
  const { sagen } = dort()
  expect(karte(await sagen(satz), 'entwurf')).toMatchObject({ titel })
})

test('what is missing or has passed is asked back, once each; nothing is made up', async () => {
  const { sagen } = dort({ zuhause: false })
  const erste = await sagen('Irgendwas Schönes gestern')
  expect(erste).toMatchObject({ nachfrage: { was: 'was' }, karten: [] })
  const zweite = await sagen('Sauna', erste.plan_id)
  expect(zweite).toMatchObject({ plan_id: erste.plan_id, satz: expect.stringContaining('vorbei') })
  const morgen = zweite.nachfrage?.optionen?.[1]
  expect(morgen?.text).toBe('Morgen')
  const dritte = await sagen(morgen?.wert ?? '', erste.plan_id)
  expect(dritte.nachfrage?.was).toBe('wo')
  const plan = await sagen('Bern', erste.plan_id)
  expect(karte(plan, 'entwurf')).toMatchObject({ titel: 'Sauna', partner_id: 'aarebad' })
  expect(karte(plan, 'freunde')).toBeUndefined()

  expect((await sagen('Treffen mit Barbara am Freitag')).nachfrage?.was).toBe('was')
  expect((await sagen('Pizza übernächsten Freitag')).nachfrage?.was).toBe('wann')
  const fremd = await sagen('Drachen steigen lassen', (await sagen('Hm')).plan_id)
  const ohne = await sagen('weiss nicht', fremd.plan_id)
  expect(karte(ohne, 'entwurf')).toMatchObject({ titel: 'Drachen steigen lassen', weg: 'ohne' })
  expect(karte(ohne, 'entwurf')).not.toHaveProperty('start')
})

test('each kind that Pimo offers is one it can plan', async () => {
  const { sagen, zustand } = dort()
  const frage = await sagen('Irgendwas am Samstag')
  const arten = []
  for (const { wert } of frage.nachfrage?.optionen ?? []) {
    await sagen(wert, (await sagen('Irgendwas am Samstag')).plan_id)
    const plan = zustand.planer.plaene.anna
    arten.push(plan && vorhabenVon(zustand, 'anna', plan).art)
  }
  expect(arten).toEqual(Object.keys(ARTEN))
})

test.each([
  ['Klettern am Samstag', 'kletterei'],
  ['Tennis am Samstag', null],
  ['Pizza am Samstag', 'lindenhof'],
  ['Essen in Thun am Samstag', 'seeterrasse'],
])('for "%s" Pimo chooses %s, and leaves others to the member', async (satz, partner_id) => {
  const { sagen } = dort()
  const plan = await sagen(satz)
  expect(karte(plan, 'entwurf')).toMatchObject({ partner_id, ...(!partner_id && { weg: 'ohne' }) })
  expect(karte(plan, 'partner')).toBeDefined()
})

test('nobody needs a business to go running', async () => {
  const { sagen } = dort()
  const plan = await sagen('Joggen am Samstag')
  expect(karte(plan, 'entwurf')).toMatchObject({ weg: 'ohne', partner_id: null })
  expect(karte(plan, 'partner')).toBeUndefined()
})

test('a name that two friends bear is the member’s to choose, one that none bears is said', async () => {
  const { sagen } = dort()
  const plan = await sagen('Kino mit Tom, Zoe und Mia am Freitag')
  expect(karte(plan, 'freunde')).toMatchObject({
    gefunden: [{ user_id: 'mia' }],
    mehrdeutig: [{ kandidaten: [{ user_id: 'tom1' }, { user_id: 'tom2' }] }],
    hinweis: expect.stringContaining('Zoe'),
  })
  expect(karte(plan, 'entwurf')).toMatchObject({ freunde: ['mia'], personen: 3 })
  expect(karte(await sagen('Kino mit Tom Graf am Freitag'), 'entwurf')?.freunde).toEqual(['tom2'])
})

test('a yes makes the experience, its invitations and the booking, once; nobody else finds it', async () => {
  const { als, sagen, bestaetigen, zustand } = dort()
  const plan = await sagen('Mittagessen mit Lea am Freitag')
  const [eins, zwei] = [await bestaetigen(plan), await bestaetigen(plan)]
  expect([eins.status, zwei.daten]).toEqual([200, eins.daten])
  const { id } = eins.daten.erlebnis
  expect(Object.keys(zustand.experiences.erlebnisse)).toEqual([id])
  expect(zustand.experiences.erlebnisse[id]).toMatchObject({ plaetze: 2, treffpunkt: 'Café Lindenhof' })
  const gebucht = Object.values(zustand.partner.buchungen).filter(({ von }) => von === 'anna')
  expect(gebucht).toMatchObject([{ erlebnis: id, personen: 2 }])
  expect(Object.values(zustand.mitteilungen).filter(({ an }) => an === 'lea')).toHaveLength(1)

  const sieht = async (wer: string) => (await als(wer)('GET', `/me/erlebnisse/${id}`)).status
  expect([await sieht('lea'), await sieht('mia'), await sieht('noah')]).toEqual([200, 404, 404])
  expect((await als('lea')('POST', `/me/erlebnisse/${id}/teilnehmen`, {})).daten.ich).toBe('dabei')
  expect((await als('anna')('GET', '/me/pimo/planen')).daten).toEqual({})
  // Whoever is asked later has a seat too.
  await als('anna')('POST', `/me/erlebnisse/${id}/einladen`, { user_ids: ['mia'] })
  expect((await als('mia')('POST', `/me/erlebnisse/${id}/teilnehmen`, {})).daten.ich).toBe('dabei')
})

test('a match is asked like a friend, until the two part', async () => {
  const { als, chat, sagen, bestaetigen, zustand } = dort()
  chat(['anna', 'noah'])
  const plan = await sagen('Mittagessen mit Noah am Freitag')
  const { id } = (await bestaetigen(plan)).daten.erlebnis
  expect((await als('noah')('GET', `/me/erlebnisse/${id}`)).status).toBe(200)
  for (const eine of Object.values(zustand.chats.chats)) eine.ruht = true
  expect((await als('noah')('GET', `/me/erlebnisse/${id}`)).status).toBe(404)
  expect(karte(await sagen('Kaffee mit Noah am Freitag'), 'entwurf')).toMatchObject({
    freunde: [],
    personen: 2,
  })
})

test.each([
  [['Kino am Freitag mit Mia', 'Lieber mit Lea'], { titel: 'Kino', freunde: ['lea'], personen: 2 }],
  [
    ['Am Freitag essen mit Mia und Lea', 'Mia hat abgesagt'],
    { titel: 'Essen', freunde: ['lea'], personen: 2 },
  ],
  [['Kino mit Mia', 'Lieber Sauna mit Lea', 'Freitag'], { titel: 'Sauna', freunde: ['lea'], personen: 2 }],
  [['Ciné vendredi avec Mia', 'Plutôt un resto'], { titel: 'Resto', freunde: ['mia'], personen: 2 }],
  [['Drinks am Freitag', 'at 8', 'and Lea too'], { freunde: ['lea'], start: `${FREITAG}T18:30:00.000Z` }],
  [['Kafi mit de Mia', 'de Tom Frei chunnt au', 'Fritig'], { titel: 'Kafi', freunde: ['mia', 'tom1'] }],
  [['Irgendwas am Freitag', 'mit Mia', 'Was schlägst du vor?', 'Kino'], { titel: 'Kino', freunde: ['mia'] }],
  [['Kino am Freitag mit Mia', 'ja', 'danke, perfekt'], { titel: 'Kino', freunde: ['mia'] }],
  [['Am Freitag mit Mia', 'ja gern', 'Kino'], { titel: 'Kino', freunde: ['mia'] }],
  [['Kino am Freitag mit Tom', 'Tom Frei'], { titel: 'Kino', freunde: ['tom1'], personen: 2 }],
  [['Cinema venerdì', 'con Lea e sua sorella'], { freunde: ['lea'], personen: 3 }],
  [['Wandern am Freitag um 9', 'eine Stunde später'], { start: `${FREITAG}T08:00:00.000Z` }],
  [['Kein Kino, lieber Pizza am Freitag', 'wir sind zu viert'], { titel: 'Pizza', personen: 4 }],
  // Something else to do is another plan.
  [['Kino am Samstag mit Mia', 'Am Freitag Sterne gucken', 'Sterne gucken'], { freunde: [] }],
])('who adds or changes their mind by %j plans %j', async (saetze, erwartet) => {
  const { sagen } = dort()
  let plan = await sagen(saetze[0] ?? '')
  for (const satz of saetze.slice(1)) plan = await sagen(satz, plan.nachfrage && plan.plan_id)
  expect(karte(plan, 'entwurf')).toMatchObject(erwartet)
  expect(karte(plan, 'entwurf')?.start).toContain(FREITAG)
})

test('what is called off, or over, is not proposed again; no "forget it" becomes a title', async () => {
  const { anna, sagen } = dort()
  const frage = await sagen('Am Freitag mit Mia')
  expect(await sagen('Abbrechen', frage.plan_id)).toMatchObject({ plan_id: '', karten: [] })
  expect((await anna('GET', '/me/pimo/planen')).daten).toEqual({})
  for (const satz of ['Sag das Kino mit Mia am Freitag ab', 'Annule le ciné avec Mia vendredi'])
    expect((await sagen(satz)).satz).toContain('«Meine Buchungen»')
  expect((await sagen('Das Kino mit Mia am Freitag war schrecklich')).satz).toContain('nicht verstanden')
})

test('days are those of the week that was spoken of', async () => {
  const { sagen } = dort()
  await sagen('Nächste Woche schwimmen mit Lea')
  const plan = await sagen('Mittwoch um 9')
  expect(karte(plan, 'entwurf')?.start).toContain('2027-06-09')
  expect(plan.satz).toMatch(/^Schwimmen · Mi., 09.06., 09:00 · Lea\n/)
  // It is Tuesday noon: nine o'clock has passed.
  await sagen('Schwimmen am Freitag um 9')
  expect(karte(await sagen('lieber am Dienstag'), 'entwurf')?.start).toContain('2027-06-08')
})

test('whoever begins with a name reads that Pimo has it', async () => {
  const { sagen } = dort()
  expect((await sagen('Mit Tom Frei')).satz).toBe('Gern, mit Tom Frei! Was möchtet ihr machen?')
})

test('when somebody else was faster nothing comes of it, and the plan shows what is free now', async () => {
  const { als, anna, sagen, bestaetigen, zustand } = dort()
  const plan = await sagen('Mittagessen mit Lea am Freitag')
  const slot = karte(plan, 'entwurf')?.slot_id
  await als('noah')('POST', `/partner/lindenhof/slots/${slot}/buchen`, { personen: 16 })
  const { status } = await bestaetigen(plan)
  expect([status, Object.keys(zustand.experiences.erlebnisse)]).toEqual([409, []])
  const neu = (await anna('GET', '/me/pimo/planen')).daten
  expect(neu.plan_id).toBe(plan.plan_id)
  expect(karte(neu, 'zeiten')?.zeiten.map(({ id }) => id)).not.toContain(slot)
})

test.each([
  [
    'without a public place',
    { weg: 'ohne', partner_id: null, slot_id: null, treffpunkt_name: 'Bei mir' },
    400,
  ],
  [
    'at a place of their own',
    { weg: 'ohne', partner_id: null, slot_id: null, treffpunkt_name: 'Rosengarten', oeffentlicher_ort: true },
    200,
  ],
  ['for a time that has passed', { start: '2027-05-31T10:00:00Z' }, 400],
  ['with somebody who is no friend', { freunde: ['noah'] }, 409],
  ['at a business that isn’t there', { partner_id: 'nirgends' }, 404],
  ['by a request', { slot_id: null, weg: 'anfrage' }, 200],
  ['that was never shown', { plan_id: 'x' }, 409],
])('a plan %s', async (_, mehr, erwartet) => {
  const { sagen, bestaetigen, zustand } = dort()
  const { status } = await bestaetigen(await sagen('Mittagessen mit Lea am Freitag'), mehr)
  expect(status).toBe(erwartet)
  expect(Object.keys(zustand.experiences.erlebnisse)).toHaveLength(erwartet === 200 ? 1 : 0)
})
