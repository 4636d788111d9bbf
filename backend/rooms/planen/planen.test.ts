import type { NeuerAnlass } from '../../../src/rooms/raum/planen/typen'
import { probe } from '../../probe'
import { jetzt, uhrStellen } from '../../uhr'
import { ankreuzen } from '../angekreuzt'
import { LEERE_RUNDE } from '../runden/runde'

const STUNDE = 3600_000
const in_ = (stunden: number) => ({ start: new Date(jetzt() + stunden * STUNDE).toISOString() })

const VORSCHLAG = (): NeuerAnlass => ({
  ...{
    titel: 'Jassabend',
    text: '',
    oeffentlicher_ort: false,
    frist_stunden: 24,
    mindestens: 0,
    plaetze: 10,
  },
  termine: [in_(48), in_(72)],
  orte: [{ name: 'Bei Lea' }, { name: 'Rössli' }],
  ...{ alle_im_raum: true, einladen: [], vorlage_erlebnis_id: '' },
})

/** Lea, Tim, Nina and Jan share a room; Ben is in its topic alone. */
function runde(mit: Partial<typeof LEERE_RUNDE> = {}) {
  const alle = probe()
  const { zustand, als, chat, mitglied } = alle
  chat(['lea', 'tim', 'nina', 'jan'], { id: 'k_jass', art: 'gruppe', raum: 'jassen', name: 'Jass' })
  zustand.runden.runden.k_jass = { ...structuredClone(LEERE_RUNDE), gastgeber: ['jan'], ...mit }
  mitglied('ben')
  ankreuzen(zustand, 'ben', 'jassen')
  const [lea, tim, nina, jan, ben] = ['lea', 'tim', 'nina', 'jan', 'ben'].map((wer) => als(wer)) as [
    ReturnType<typeof als>,
    ReturnType<typeof als>,
    ReturnType<typeof als>,
    ReturnType<typeof als>,
    ReturnType<typeof als>,
  ]
  const planen = async (felder: Partial<NeuerAnlass> = {}) =>
    (await lea('POST', '/me/kunden-raeume/jass/anlaesse', { ...VORSCHLAG(), ...felder })).daten.id
  const sieht = async (wer: typeof lea) =>
    (await wer('GET', '/me/kunden-raeume/jass/anlaesse')).daten.anlaesse?.[0]
  return { ...alle, lea, tim, nina, jan, ben, planen, sieht }
}

type Runde = ReturnType<typeof runde>
const stimmen = (wer: Runde['lea'], id: string, termine: object, ort_id = '') =>
  wer('POST', `/me/anlaesse/${id}/stimme`, { termine, ort_id })

/** Lets time pass. */
const spaeter = (stunden: number) => uhrStellen(stunden * STUNDE)
afterEach(() => uhrStellen(0))

test('the room votes about dates, fixes the best and stands with everybody who said yes', async () => {
  const { lea, tim, nina, jan, ben, planen, sieht, zustand } = runde()
  const id = await planen()
  await stimmen(tim, id, { 0: 'ja', 1: 'ja' }, '1')
  await stimmen(nina, id, { 0: 'nein', 1: 'ja' }, '1')
  await stimmen(nina, id, { 0: 'vielleicht' })
  // The vote for a place is final, its reply may be lost.
  expect((await stimmen(nina, id, {}, '1')).status).toBe(200)
  expect((await stimmen(nina, id, {}, '0')).status).toBe(403)

  expect(await sieht(lea)).toMatchObject({
    ...{ status: 'offen', abgestimmt: 2, eingeladen: 3, ich_planer: true },
    termine: [
      { ja: 1, vielleicht: 1, nein: 0 },
      { ja: 2, vielleicht: 0, nein: 0 },
    ],
    ort_wahl: { ergebnis: [], ergebnis_sichtbar: false },
    vorschlag: { termin_id: '1', ja: 2, ort: '', ort_id: '' },
  })
  expect((await sieht(nina)).vorschlag).toBeUndefined()

  const fest = { termin_id: '1', ort_id: '', trotzdem: false }
  expect((await tim('POST', `/me/anlaesse/${id}/festlegen`, fest)).status).toBe(403)
  const [eins, zwei] = await Promise.all(
    [fest, { ...fest, termin_id: '0' }].map((was) => lea('POST', `/me/anlaesse/${id}/festlegen`, was)),
  )
  expect(eins?.daten).toEqual({ erlebnis_id: expect.any(String), dabei: 2, nicht_dabei: [] })
  expect(zwei?.daten).toEqual(eins?.daten)
  const erlebnis = eins?.daten.erlebnis_id
  expect(Object.keys(zustand.experiences.erlebnisse)).toEqual([erlebnis])
  expect(await sieht(jan)).toMatchObject({ status: 'festgelegt', ort_id: '1', erlebnis_id: erlebnis })

  const findet = async (wer: typeof lea) => (await wer('GET', '/me/erlebnisse?raum=jassen')).daten.erlebnisse
  expect(await findet(tim)).toMatchObject([{ ich: 'dabei', kunden_raum: true, belegt: 3 }])
  expect(await findet(jan)).toMatchObject([{ ich: 'eingeladen' }])
  expect(await findet(ben)).toEqual([])
  expect((await ben('GET', `/me/erlebnisse/${erlebnis}`)).status).toBe(404)
})

test('only those invited know of it, and of a room that they are in', async () => {
  const { tim, nina, ben, planen, sieht } = runde()
  const id = await planen({ alle_im_raum: false, einladen: ['tim', 'ben'] })
  expect(await sieht(tim)).toMatchObject({ eingeladen: 1 })
  expect(await sieht(nina)).toBeUndefined()
  for (const fremde of [nina, ben]) expect((await stimmen(fremde, id, { 0: 'ja' })).status).toBe(404)
  expect((await ben('GET', '/me/kunden-raeume/jass/anlaesse')).status).toBe(404)
})

test('too few say so once, and it is fixed all the same; more yeses than seats all have one', async () => {
  const { lea, tim, nina, jan, planen, zustand } = runde()
  const id = await planen({ mindestens: 5, plaetze: 2 })
  for (const wer of [tim, nina, jan]) await stimmen(wer, id, { 0: 'ja' })
  const festlegen = (trotzdem: boolean) =>
    lea('POST', `/me/anlaesse/${id}/festlegen`, { termin_id: '0', ort_id: '0', trotzdem })
  expect((await festlegen(false)).status).toBe(409)
  const { daten } = await festlegen(true)
  expect(daten.dabei).toBe(3)
  expect(zustand.experiences.erlebnisse[daten.erlebnis_id]?.plaetze).toBe(4)
})

test('after the deadline nobody votes any more, the places show, and it can still be fixed', async () => {
  const { lea, tim, planen, sieht } = runde()
  const id = await planen()
  await stimmen(tim, id, { 0: 'ja' }, '1')
  spaeter(25)
  expect((await stimmen(tim, id, { 0: 'nein' })).status).toBe(403)
  expect(await sieht(lea)).toMatchObject({
    frist_vorbei: true,
    ort_wahl: { ergebnis: [{ stimmen: 0 }, { stimmen: 1 }] },
    vorschlag: { ort: 'Rössli' },
  })
  spaeter(50)
  const fest = { termin_id: '0', ort_id: '' }
  expect((await lea('POST', `/me/anlaesse/${id}/festlegen`, fest)).status).toBe(400)
})

const EINMAL = in_(48)

test.each<[string, Partial<NeuerAnlass>, number]>([
  ['nothing wrong', {}, 200],
  ['one date twice', { termine: [EINMAL, EINMAL] }, 400],
  ['a date that is over', { termine: [in_(-1), in_(48)] }, 400],
  ['no time', { termine: [{ start: '2030-01-01T25:70' }, in_(48)] }, 400],
  ['no place', { orte: [] }, 400],
  ['a business that is none', { orte: [{ name: 'Bar', partner_id: 'nirgends' }] }, 400],
  ['nobody invited', { alle_im_raum: false, einladen: ['lea', 'ben'] }, 400],
])('a plan with %s', async (_, felder, status) => {
  const { lea } = runde()
  const antwort = await lea('POST', '/me/kunden-raeume/jass/anlaesse', { ...VORSCHLAG(), ...felder })
  expect(antwort.status).toBe(status)
})

test('in an open room one meets in public', async () => {
  const { lea } = runde({ art: 'offen' })
  const planen = (oeffentlicher_ort: boolean) =>
    lea('POST', '/me/kunden-raeume/jass/anlaesse', { ...VORSCHLAG(), oeffentlicher_ort })
  expect((await planen(false)).status).toBe(400)
  expect((await planen(true)).status).toBe(200)
})

test('who leaves the room is out of what it plans; without whoever planned it nothing takes place', async () => {
  const { lea, tim, nina, planen, sieht, zustand } = runde()
  const id = await planen()
  for (const wer of [tim, nina]) await stimmen(wer, id, { 0: 'ja' })
  const { daten } = await lea('POST', `/me/anlaesse/${id}/festlegen`, { termin_id: '0', ort_id: '0' })
  await tim('POST', '/me/kunden-raeume/jass/verlassen')
  await nina('GET', '/me')
  const eines = zustand.experiences.erlebnisse[daten.erlebnis_id]
  expect(Object.keys(eines?.leute ?? {})).toEqual(['nina'])
  expect((await tim('GET', `/me/erlebnisse/${daten.erlebnis_id}`)).status).toBe(404)
  await lea('POST', '/me/kunden-raeume/jass/verlassen')
  await nina('GET', '/me')
  expect(eines?.status).toBe('abgesagt')
  expect(await sieht(nina)).toBeUndefined()
})

test.each<[string, (alle: ReturnType<typeof runde>) => unknown]>([
  ['whoever asked leaves the room', ({ lea }) => lea('POST', '/me/kunden-raeume/jass/verlassen')],
  ['they leave us', ({ lea }) => lea('POST', '/me/loeschung', {})],
  ['the room is archived', ({ jan }) => jan('POST', '/me/kunden-raeume/jass/archivieren')],
])('once %s, whoever has voted hears that there will be no date', async (_, enden) => {
  const alle = runde()
  const id = await alle.planen({ termine: [in_(20), in_(72)] })
  await stimmen(alle.tim, id, { 0: 'ja' })
  await enden(alle)
  for (let i = 0; i < 2; i++) await alle.nina('GET', '/me')
  const gehoert = Object.values(alle.zustand.push.glocke)
    .filter(({ text }) => text.startsWith('Das findet nicht statt'))
    .map(({ an }) => an)
  expect(gehoert).toEqual(['tim'])
})

test('to meet again begins with the place and those who were there', async () => {
  const { lea, tim, nina, planen, zustand } = runde()
  const id = await planen()
  await stimmen(tim, id, { 0: 'ja' })
  const fest = { termin_id: '0', ort_id: '1' }
  const { daten } = await lea('POST', `/me/anlaesse/${id}/festlegen`, fest)
  const weg = `/me/erlebnisse/${daten.erlebnis_id}/wieder`
  expect((await tim('GET', weg)).daten).toEqual({
    titel: 'Jassabend',
    orte: [{ name: 'Rössli' }],
    einladen: [{ user_id: 'lea' }],
    vorlage_erlebnis_id: daten.erlebnis_id,
  })
  expect((await nina('GET', weg)).status).toBe(404)
  await nina('POST', `/me/erlebnisse/${daten.erlebnis_id}/teilnehmen`, { zeigen: false })
  // Nina takes part under an alias, which the host alone sees through.
  expect((await tim('GET', weg)).daten.einladen).toEqual([{ user_id: 'lea' }])
  expect((await lea('GET', weg)).daten.einladen).toEqual([{ user_id: 'tim' }, { user_id: 'nina' }])
  Object.assign(zustand.runden.runden.k_jass ?? {}, { archiviert: true })
  expect((await tim('GET', weg)).status).toBe(403)
})

test('a poll of the room: one vote each, and nobody knows the result before the end', async () => {
  const { lea, tim, nina, ben } = runde()
  const weg = '/me/kunden-raeume/jass/umfragen'
  const frage = { frage: 'Wohin am Samstag?', antworten: ['Bar', '', 'See'], dauer_stunden: 48 }
  const { id } = (await lea('POST', weg, frage)).daten
  const stimme = (wer: typeof lea, antwort_id: string) => wer('POST', `${weg}/${id}/stimme`, { antwort_id })
  for (const wer of [tim, tim, nina]) expect((await stimme(wer, '1')).status).toBe(200)
  expect((await stimme(tim, '0')).status).toBe(409)
  expect((await stimme(ben, '0')).status).toBe(404)
  expect((await lea('GET', weg)).daten).toMatchObject({
    laufend: [{ ergebnis: [], ergebnis_sichtbar: false, stimmen_gesamt: 2, status: 'offen' }],
    archiv: [],
  })
  spaeter(49)
  expect((await lea('GET', weg)).daten.archiv[0].ergebnis).toEqual([
    { id: '0', stimmen: 0, anteil: 0, platz: 2 },
    { id: '1', stimmen: 2, anteil: 100, platz: 1 },
  ])
})

test('a block hides what the other plans, and with the last member all of it goes', async () => {
  const { lea, tim, nina, jan, planen, sieht, zustand } = runde()
  await planen()
  zustand.chats.blockiert.tim = { lea: jetzt() } as never
  expect(await sieht(tim)).toBeUndefined()
  expect(await sieht(lea)).toMatchObject({ eingeladen: 2 })
  for (const wer of [lea, tim, nina, jan]) await wer('POST', '/me/kunden-raeume/jass/verlassen')
  expect(zustand.planen.anlaesse).toEqual({})
})
