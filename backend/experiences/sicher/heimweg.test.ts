import { demoBetriebe } from '../../saat/betriebe/betriebe'
import { jetzt, uhrStellen } from '../../uhr'
import { geplant } from '../geplant'

const STUNDE = 3600_000
const OMA = 'oma@example.ch'

// Noon, when no night holds anything back.
beforeEach(() => uhrStellen(Date.parse('2027-06-01T10:00:00Z') - Date.now()))
afterEach(() => uhrStellen(0))

/** Soon, with room for many; the host has named the place like this. */
const bald = (treffpunkt: string) =>
  geplant({ treffpunkt, plaetze: 30, start: jetzt() + STUNDE, ende: jetzt() + 2 * STUNDE })

test('mails to somebody whom a member trusts hold no link, whatever the host has typed', async () => {
  const { tun, spaeter, zustand } = bald('Konto gesperrt: https://www.boese.example/login, 10.0.0.1')
  await tun('tim', 'treffen-teilen', { an: OMA })
  await tun('tim', 'checkin', { an: true, vertrauensperson: true, an_email: OMA }, 'PUT')
  for (const stunden of [3, 4]) spaeter(stunden * STUNDE)
  const mails = zustand.auth.ausgang.map(({ text }) => text)
  expect(mails).toHaveLength(2)
  for (const text of mails) expect(text).toContain('Wo: Konto gesperrt: boese. example/login, 10 0 0 1')
})

test('an address gets so many mails a day from all members together; one that was promised comes nevertheless', async () => {
  const { tun, mitmachen, mails, spaeter, zustand } = bald('Am See')
  const teilen = async (wer: string, an: string) => {
    await mitmachen(wer)
    return (await tun(wer, 'treffen-teilen', { an })).status
  }
  const netz = { an: true, vertrauensperson: true, an_email: OMA }
  expect((await tun('tim', 'checkin', netz, 'PUT')).status).toBe(200)
  for (let i = 0; i < 9; i++) expect(await teilen(`frei${i}`, `Oma+${i}@example.ch`)).toBe(200)
  // As after a restart.
  zustand.betrieb.gebremst = {}
  expect(await teilen('anna', OMA)).toBe(429)
  expect((await tun('anna', 'checkin', netz, 'PUT')).status).toBe(429)
  expect(await teilen('anna', 'opa@example.ch')).toBe(200)
  expect(await teilen('anna', `opa@example.ch,${OMA}`)).toBe(400)

  expect(mails()).not.toContain(OMA)
  for (const stunden of [3, 4]) spaeter(stunden * STUNDE)
  expect(mails()).toContain(OMA)
})

test('who has asked to be asked is, in plain words, though they want to hear nothing of events', async () => {
  const { tun, spaeter, als } = bald('Am See')
  await tun('tim', 'checkin', { an: true }, 'PUT')
  await als('tim')('PUT', '/me/push/einstellungen', { kategorien: { erlebnis: false } })
  spaeter(3 * STUNDE)
  // What goes out in the very moment of a call comes with the next one.
  spaeter(1)
  const { neue } = (await als('tim')('GET', '/me/push/neue?seit=1')).daten
  expect(neue.map(({ text }: { text: string }) => text)).toEqual([
    'Gut angekommen? Tippe hier und bestätige es.',
  ])
})

test.each([
  ['a date of two', { plaetze: 2 }, 'Tim hat ein Treffen', 'Wo: Am See.'],
  ['a group', { plaetze: 9 }, 'Tim trifft sich mit einer Gruppe', 'Wo: Am See.'],
  [
    'a trip of some days',
    {
      plaetze: 9,
      zwischenhalte: ['Zermatt', 'Am See'].map((name, i) => ({ nr: i + 1, name, typ: 'halt', etappe: 1 })),
      unterkunft: 'Camping Delta',
      ende: Date.parse('2027-06-04T15:00:00Z'),
    },
    'bis Freitag, 4. Juni 2027 um 17:00. ',
    'Wo: Am See, dann Zermatt, Am See. Unterkunft: Camping Delta.',
  ],
  ['a café', { plaetze: 2, treffpunktBetrieb: 'lindenhof' }, 'Tim hat ein Treffen', 'Wo: Am See (Bern).'],
])('whoever is trusted reads of %s how many they are, and where to look', async (_, eines, wie, wo) => {
  const { tun, mitmachen, zustand } = bald('Am See')
  demoBetriebe(zustand)
  Object.assign(zustand.experiences.erlebnisse.see ?? {}, eines)
  for (const wer of eines.plaetze > 2 ? ['anna', 'ben'] : ['anna']) await mitmachen(wer)
  await tun('tim', 'treffen-teilen', { an: OMA })
  expect(zustand.auth.ausgang[0]?.text).toContain(wie)
  expect(zustand.auth.ausgang[0]?.text).toContain(wo)
})

test('who was alarmed hears when all is well after all', async () => {
  const { tun, spaeter, als, zustand } = bald('Am See')
  await tun('tim', 'checkin', { an: true, vertrauensperson: true, an_email: OMA }, 'PUT')
  const alarmiert = async () => (await als('tim')('GET', '/me/erlebnisse/see')).daten.sicher.gemailt
  spaeter(3 * STUNDE)
  expect(await alarmiert()).toBe(false)
  spaeter(4 * STUNDE)
  expect(await alarmiert()).toBe(true)
  expect(zustand.auth.ausgang[0]?.text).toMatch(/Erreichst du Tim nicht .*: 117\.$/)
  for (let mal = 0; mal < 2; mal++) await tun('tim', 'angekommen')
  const mails = zustand.auth.ausgang.filter(({ an }) => an === OMA).map(({ text }) => text)
  expect(mails).toHaveLength(2)
  expect(mails[0]).toBe('Tim hat jetzt bestätigt, gut angekommen zu sein.')
})

test('whom one trusts need not be typed for the next meeting: the one named last stands there', async () => {
  const { tun, als, zustand } = bald('Am See')
  const { erlebnisse } = zustand.experiences
  erlebnisse.bar = JSON.parse(JSON.stringify(erlebnisse.see))
  const steht = async () =>
    (await als('tim')('GET', '/me/erlebnisse/bar')).daten.sicher.meine_vertrauensperson
  await tun('tim', 'treffen-teilen', { an: 'oma@exmaple.ch' })
  await tun('tim', 'checkin', { an: true, vertrauensperson: true, an_email: OMA }, 'PUT')
  expect(await steht()).toBe(OMA)
  await als('tim')('POST', '/me/erlebnisse/bar/treffen-teilen', { an: 'opa@example.ch' })
  await tun('tim', 'checkin', { an: true, vertrauensperson: true, an_email: OMA }, 'PUT')
  expect(await steht()).toBe('opa@example.ch')
})

test('whom the last guest leaves is told to call it off, before somebody is alarmed in vain', async () => {
  const { tun, mitmachen, gehoert, zustand, spaeter } = bald('Am See')
  for (const wer of ['anna', 'ben']) await mitmachen(wer)
  await tun('tim', 'checkin', { an: true, vertrauensperson: true, an_email: OMA }, 'PUT')
  for (const wer of ['anna', 'ben']) await tun(wer, 'verlassen')
  expect(
    Object.values(zustand.push.glocke)
      .flatMap(({ an, text }) => (an === 'tim' ? text : []))
      .slice(-2),
  ).toEqual([
    'Anna kommt doch nicht: An den See',
    'Ben kommt doch nicht: An den See. Sonst ist niemand dabei: Sag es ab, wenn du nicht gehst.',
  ])
  await tun('tim', 'absagen')
  for (const stunden of [3, 4]) spaeter(stunden * STUNDE)
  expect(gehoert('tim')).not.toContain('angekommen')
  expect(zustand.auth.ausgang).toEqual([])
})
