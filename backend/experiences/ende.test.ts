import { TAG } from '../bremsen'
import { uhrStellen } from '../uhr'
import { geplant } from './geplant'

const STUNDE = 3600_000
const OMA = 'oma@example.ch'

const um = (zeit: string) => uhrStellen(Date.parse(zeit) - Date.now())
// Noon, when no night holds anything back.
beforeEach(() => um('2027-06-01T12:00+02:00'))
afterEach(() => uhrStellen(0))

type Leute = ReturnType<typeof geplant>

/** What has left for somebody's phone so far. */
const geklingelt = ({ zustand }: Leute, wer: string) =>
  Object.values(zustand.mitteilungen).flatMap(({ an, text, raus }) => (an === wer && raus ? text : []))

const AB = 'Das findet nicht statt: An den See'

test.each([
  ['this night', '2027-06-01T23:30+02:00', true],
  ['early in the morning', '2027-06-02T06:00+02:00', true],
  ['in the morning', '2027-06-02T07:30+02:00', false],
  ['next week', '2027-06-08T23:30+02:00', false],
])(
  'what begins %s is called off at ten in the evening: the phone rings at once, or after the night',
  async (_, beginn, gleich) => {
    const start = Date.parse(beginn)
    const alle = geplant({ start, ende: start + STUNDE })
    await alle.mitmachen('anna')
    um('2027-06-01T22:10+02:00')
    await alle.tun('tim', 'absagen')
    expect(geklingelt(alle, 'anna').includes(AB)).toBe(gleich)
    um('2027-06-02T07:01+02:00')
    alle.spaeter(0)
    expect(geklingelt(alle, 'anna')).toContain(AB)
  },
)

test.each([
  ['an evening', 3 * STUNDE, true],
  ['a journey of several days', 3 * TAG, false],
])('at night the talk of %s rings or waits', async (_, dauer, gleich) => {
  const start = Date.parse('2027-06-01T21:00+02:00')
  const alle = geplant({ start, ende: start + dauer })
  await alle.mitmachen('anna')
  um('2027-06-01T23:00+02:00')
  alle.spaeter(0)
  await alle.tun('tim', 'chat', { text: 'Wo bist du?' })
  expect(geklingelt(alle, 'anna').includes('Tim: Wo bist du?')).toBe(gleich)
})

test('who called it off, or is not coming, and then blocks the other has told them all the same', async () => {
  const alle = geplant({ plaetze: 5 })
  for (const wer of ['anna', 'ben']) await alle.mitmachen(wer)
  const unterDerGlocke = (wer: string) =>
    Object.values(alle.zustand.push.glocke).flatMap(({ an, text }) => (an === wer ? text : []))
  um('2027-06-01T22:10+02:00')
  await alle.tun('ben', 'verlassen')
  await alle.als('ben')('POST', '/me/blockieren/tim')
  await alle.tun('tim', 'absagen')
  await alle.als('tim')('POST', '/me/blockieren/anna')
  um('2027-06-02T07:01+02:00')
  alle.spaeter(0)
  const nichtBen = 'Jemand kommt doch nicht: An den See'
  for (const was of [unterDerGlocke, (wer: string) => geklingelt(alle, wer)]) {
    expect(was('anna')).toContain(AB)
    expect(was('tim').join()).not.toContain('Ben')
  }
  expect(unterDerGlocke('tim')).toContain(nichtBen)
  // Its page is closed to her, and the app's own words for the kind would not say which one it was.
  const { benachrichtigungen } = (await alle.als('anna')('GET', '/me/benachrichtigungen')).daten
  const abgesagt = benachrichtigungen.find(({ text }: { text: string }) => text === AB)
  expect([abgesagt.art, abgesagt.ziel]).toEqual(['erlebnis.draussen', undefined])
})

test.each<[string, (alle: Leute) => unknown]>([
  ['a block', ({ als }) => als('tim')('POST', '/me/blockieren/anna')],
  ['leaving the room that plans it', ({ als }) => als('anna')('POST', '/me/kunden-raeume/7/verlassen')],
  [
    'being sent out of that room',
    ({ als }) => als('tim')('POST', '/me/kunden-raeume/7/entfernen', { user_id: 'anna' }),
  ],
])('after %s neither the host nor who had a seat waits for the other', async (_, trennen) => {
  const alle = geplant({ plaetze: 5, runde: 'k_7' })
  alle.chat(['tim', 'anna', 'ben'], { id: 'k_7', art: 'gruppe', raum: 'wandern' })
  await alle.mitmachen('anna')
  await trennen(alle)
  alle.spaeter(0)
  alle.spaeter(0)
  expect(geklingelt(alle, 'anna')).toEqual(['Du bist nicht mehr dabei: An den See'])
  expect(geklingelt(alle, 'tim').at(-1)).toBe('Jemand kommt doch nicht: An den See')
})

test('who was asked along hears that it is off, and can open it', async () => {
  const { als, tun, gehoert, zustand } = geplant({ nurGeladene: true })
  zustand.friends.freundschaften.eine = { von: 'tim', an: 'cleo', gefragt: 1, seit: 2, eng: [] }
  await tun('tim', 'einladen', { user_ids: ['cleo'] })
  await tun('tim', 'absagen')
  expect(gehoert('cleo')).toEqual(['eingeladen', 'abgesagt'])
  expect((await als('cleo')('GET', '/me/erlebnisse/see')).daten.status).toBe('abgesagt')
})

test('without the driver nobody counts on the ride, nor reads of it in the chat', async () => {
  const alle = geplant({ plaetze: 5 })
  for (const wer of ['anna', 'ben', 'cleo']) await alle.mitmachen(wer, { zeigen: true })
  const fahren = (wer: string) =>
    alle.tun(wer, 'mitfahrt', { art: 'biete', abfahrt: 'Bern', plaetze: 2 }, 'PUT')
  const hoeren = () => ['tim', 'ben', 'cleo'].filter((wer) => alle.gehoert(wer).includes('mitfahrt'))
  await fahren('anna')
  await fahren('tim')
  await alle.tun('anna', 'verlassen')
  expect(hoeren()).toEqual(['ben', 'cleo'])
  const { nachrichten } = (await alle.als('ben')('GET', '/me/erlebnisse/see/chat')).daten
  expect(nachrichten).toHaveLength(1)

  alle.zustand.push.glocke = {}
  await alle.als('ben')('PUT', '/me/erlebnisse/see/mitfahrt', { art: 'biete', abfahrt: 'Thun', plaetze: 1 })
  await alle.als('ben')('POST', '/me/blockieren/cleo')
  expect(hoeren()).toEqual(['cleo'])
  alle.zustand.push.glocke = {}
  await alle.tun('tim', 'mitfahrt', undefined, 'DELETE')
  expect(hoeren()).toEqual(['cleo'])
})

test('whom somebody has told of a meeting hears that they do not go there, if it has not begun', async () => {
  const { tun, mitmachen, mails, spaeter } = geplant({ plaetze: 5 })
  for (const wer of ['anna', 'ben']) {
    await mitmachen(wer)
    await tun(wer, 'treffen-teilen', { an: `${wer}.${OMA}` })
    await tun(wer, 'checkin', { an: true, vertrauensperson: false, an_email: '' }, 'PUT')
  }
  await tun('anna', 'verlassen')
  expect(mails()).toEqual([`anna.${OMA}`, `ben.${OMA}`, `anna.${OMA}`])
  await tun('tim', 'absagen')
  expect(mails()).toHaveLength(4)

  const begonnen = geplant()
  await begonnen.tun('tim', 'treffen-teilen', { an: OMA })
  begonnen.spaeter(3 * TAG)
  await begonnen.tun('tim', 'absagen')
  spaeter(0)
  expect(begonnen.mails()).toEqual([OMA])
})

test('who leaves a protected topic, or a room, is told what of theirs is called off with it; then it is', async () => {
  const { als, mitmachen, gehoert, spaeter, chat, zustand } = geplant({ raum: 'gesundheit' })
  chat(['ben', 'tim'], { id: 'k_7', art: 'gruppe', raum: 'wandern' })
  const { see } = zustand.experiences.erlebnisse
  if (see) zustand.experiences.erlebnisse.jass = { ...see, runde: 'k_7', raum: 'wandern', titel: 'Jassen' }
  const folgen = async (wer: string, raum: string, wessen = '') =>
    (await als(wer)('GET', `/me/austritt?raum=${raum}&wer=${wessen}`)).daten.abgesagt
  expect(await folgen('tim', 'gesundheit')).toEqual(['An den See'])
  expect(await folgen('tim', 'k_7')).toEqual(['Jassen'])
  expect(await folgen('ben', 'k_7', 'tim')).toEqual(['Jassen'])
  expect(await folgen('cleo', 'k_7', 'tim')).toEqual([])
  expect(await folgen('anna', 'gesundheit')).toEqual([])

  await mitmachen('anna')
  await als('tim')('PUT', '/me/raeume', { raum: 'gesundheit', aktiv: false })
  spaeter(0)
  expect(gehoert('anna')).toEqual(['abgesagt'])
})
