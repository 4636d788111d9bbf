import { entfernen } from '../../lager/wessen'
import { probe } from '../../probe'
import { getrennt } from '../../trennung'
import { jetzt, uhrStellen } from '../../uhr'

const STUNDE = 3600_000
const TAG = 24 * STUNDE

afterEach(() => uhrStellen(0))

test('a member takes three other names in 30 days, no name of ours, and others see each at once', async () => {
  const { als, chat } = probe()
  chat(['lea', 'noah'])
  const [lea, noah] = [als('lea'), als('noah')]
  const heissen = async (display_name: string) =>
    (await lea('PUT', '/me/anzeigename', { display_name })).status
  expect(await heissen('VELUN Support')).toBe(400)
  expect(await heissen(' Lea ')).toBe(200)
  expect((await lea('GET', '/me/ich-info')).daten).toMatchObject({
    aenderungen_uebrig: 3,
    aenderungen_max: 3,
  })
  for (const name of ['Lena', 'Leonie', 'Lola']) expect(await heissen(name)).toBe(200)
  expect((await noah('GET', '/me/posteingang')).daten.chats[0].name).toBe('Lola')
  expect(await heissen('Lea')).toBe(403)
  uhrStellen(31 * TAG)
  expect(await heissen('Lea')).toBe(200)
})

test.each([
  ['1h', 0, STUNDE],
  ['4h', 0, 4 * STUNDE],
  ['nie', 0, Number.POSITIVE_INFINITY],
  // 21:30 in Zurich in summer, and 12:30 in Los Angeles.
  ['heute', -120, 2.5 * STUNDE],
  ['heute', 420, 11.5 * STUNDE],
])(
  'a mood for "%s", %i minutes from UTC, is gone for the others in time',
  async (dauer, tz_minuten, bleibt) => {
    const { als, chat } = probe()
    chat(['lea', 'noah'])
    const [lea, noah] = [als('lea'), als('noah')]
    const um1930 = new Date(jetzt()).setUTCHours(19, 30, 0, 0) - Date.now()
    const gezeigt = async () => (await noah('GET', '/me/posteingang')).daten.chats[0].befinden
    const befinden = { vorlage: 'sport', text: '', emoji: '🚴' }
    uhrStellen(um1930)
    expect((await lea('PUT', '/me/befinden', { ...befinden, dauer, tz_minuten })).daten).toEqual({ befinden })
    uhrStellen(um1930 + Math.min(bleibt, 90 * TAG) - 60_000)
    expect(await gezeigt()).toEqual(befinden)
    if (!Number.isFinite(bleibt)) return
    uhrStellen(um1930 + bleibt + 60_000)
    expect(await gezeigt()).toBeUndefined()
  },
)

test('nobody reads a mood once the connection has ended; an account for work alone has none', async () => {
  const { als, chat, mitglied } = probe()
  const unserer = chat(['lea', 'noah'])
  mitglied('beat', { konto: { nur_promoter: true } })
  const befinden = { vorlage: 'krank', text: '', emoji: '🤒', dauer: 'nie', tz_minuten: 0 }
  expect((await als('beat')('PUT', '/me/befinden', befinden)).status).toBe(400)
  await als('lea')('PUT', '/me/befinden', befinden)
  const gezeigt = async () => (await als('noah')('GET', '/me/posteingang')).daten.chats[0].befinden
  expect(await gezeigt()).toMatchObject({ vorlage: 'krank' })
  unserer.ruht = true
  expect(await gezeigt()).toBeUndefined()
})

test('an @name belongs to one member, waits 30 days for the next change, and leads there by its link', async () => {
  const { als, mitglied } = probe()
  mitglied('noah', { benutzername: 'noah.b' })
  const lea = als('lea')
  const nennen = async (benutzername: string) => {
    const { status, daten } = await lea('PUT', '/me/benutzername', { benutzername })
    return [status, daten.benutzername]
  }
  expect((await lea('GET', '/me/benutzername')).daten).toMatchObject({
    benutzername: 'lea',
    vorgeschlagen: true,
  })
  expect(await nennen('Noah.B')).toEqual([409, undefined])
  for (const falsch of ['le', 'lea müller', '....', 'velun_team']) expect((await nennen(falsch))[0]).toBe(400)
  expect(await nennen('@LEA')).toEqual([200, 'lea'])
  expect(await nennen(' @Lea_M ')).toEqual([200, 'lea_m'])

  const { daten } = await lea('GET', '/me/benutzername?qr=1')
  expect(daten).toMatchObject({
    vorgeschlagen: false,
    aenderbar_ab: expect.stringMatching(/^\d{4}-\d\d-\d\d/),
  })
  expect(daten.link).toMatch(/\/f\/LEA24$/)
  expect(daten.qr).toMatch(/^data:image\/png/)
  expect((await nennen('lea'))[0]).toBe(403)
  uhrStellen(31 * TAG)
  expect(await nennen('lea')).toEqual([200, 'lea'])
})

test('an @name that was given up leads to nobody else for half a year, also after its account is gone', async () => {
  const { als, mitglied, lager, zustand } = probe()
  mitglied('lea', { benutzername: 'lea' })
  const nehmen = async (wer: string, benutzername: string) =>
    (await als(wer)('PUT', '/me/benutzername', { benutzername })).status
  expect([await nehmen('lea', 'lea.bern'), await nehmen('samuel', 'lea')]).toEqual([200, 409])
  uhrStellen(40 * TAG)
  expect([await nehmen('samuel', 'lea'), await nehmen('lea', 'lea')]).toEqual([409, 200])
  getrennt(zustand, 'geloescht', { wer: 'lea' }, () => entfernen(lager, 'lea'))
  expect([await nehmen('samuel', 'lea'), await nehmen('samuel', 'lea.bern')]).toEqual([409, 409])
  expect(JSON.stringify(zustand.benutzernamen)).not.toContain('lea')
  uhrStellen(230 * TAG)
  expect(await nehmen('samuel', 'lea')).toBe(200)
})

test('who switches off being found by @name and name is found by neither, by friends and strangers', async () => {
  const { als, mitglied, chat } = probe()
  mitglied('mia', { benutzername: 'wellenreiterin' })
  chat(['noah', 'mia'])
  const [mia, noah, fremd] = [als('mia'), als('noah'), als()]
  const gefunden = async (worte: string) => [
    (await fremd('GET', `/einladung/suche?q=${worte}`)).daten.treffer.length,
    (await noah('POST', '/me/kontakte/finden', { q: worte })).daten.personen.length,
  ]
  expect([await gefunden('Mia'), await gefunden('@wellenreiterin')]).toEqual([
    [1, 1],
    [1, 1],
  ])
  expect((await mia('PUT', '/me/benutzername/auffindbar', { name: false })).daten.findbar_name).toBe(false)
  expect([await gefunden('Mia'), await gefunden('@wellenreiterin')]).toEqual([
    [0, 0],
    [1, 1],
  ])
  await mia('PUT', '/me/benutzername/auffindbar', { benutzername: false, name: true })
  expect([await gefunden('Mia'), await gefunden('@wellenreiterin')]).toEqual([
    [1, 1],
    [0, 0],
  ])
})

test('the gender changes once, the team may ask about it', async () => {
  const { als, mitglied } = probe()
  mitglied('lea', { geschlecht: 'frau', geschlecht_frage: true })
  const lea = als('lea')
  const antworten = async (antwort: string) => (await lea('POST', '/me/geschlecht', { antwort })).status
  expect((await lea('GET', '/me/geschlecht')).daten).toMatchObject({ gender: 'frau', frage_offen: true })
  expect([await antworten('stimmt'), await antworten('andere'), await antworten('mann')]).toEqual([
    200, 200, 403,
  ])
  expect((await lea('GET', '/me/geschlecht')).daten).toMatchObject({
    gender: 'andere',
    frage_offen: false,
    darf_aendern: false,
  })
})

test('who withdraws the consent for health leaves that room alone, with every word written there', async () => {
  const { als, chat, gespraech, zustand } = probe()
  const thema = (raum: string) => chat(['lea', 'ruth'], { id: raum, art: 'thema', raum, name: raum })
  thema('gesundheit')
  thema('wandern')
  gespraech(['lea', 'ruth'], 'Hoi')
  const [lea, ruth] = [als('lea'), als('ruth')]
  const gesagt = async (raum: string) =>
    (await ruth('GET', `/me/raumchats/${raum}`)).daten.nachrichten.map(({ text }: { text: string }) => text)
  for (const raum of ['gesundheit', 'wandern']) {
    await lea('POST', `/me/raumchats/${raum}/senden`, { text: 'Mein Knie schmerzt.' })
    await ruth('POST', `/me/raumchats/${raum}/senden`, { text: 'Gute Besserung!' })
  }
  await lea('PUT', '/me/consents/gesundheit', { version: 'v1' })
  expect((await lea('GET', '/me/consents/folgen')).daten).toEqual({ gesundheit: ['gesundheit'] })
  expect((await lea('DELETE', '/me/consents/gesundheit')).daten.gesundheit).toBe(false)

  expect((await lea('GET', '/me/raumchats/gesundheit')).status).toBe(403)
  expect(await gesagt('gesundheit')).toEqual(['Gute Besserung!'])
  expect(await gesagt('wandern')).toEqual(['Mein Knie schmerzt.', 'Gute Besserung!'])
  expect(JSON.stringify(zustand.chats.chats.gesundheit)).not.toContain('Knie')
})

test('the terms stay with the account; without the consent for it a checked selfie counts no more', async () => {
  const { als, chat, mitglied } = probe()
  mitglied('lea', { konto: { selfie_verifiziert: true } })
  chat(['lea', 'noah'])
  const [lea, noah] = [als('lea'), als('noah')]
  const echt = async () => (await noah('GET', '/me/chats/lea-noah')).daten.anderer.verifiziert
  expect((await lea('DELETE', '/me/consents/agb_datenschutz')).status).toBe(409)
  await lea('PUT', '/me/consents/biometrie', { version: 'v1' })
  expect(await echt()).toBe(true)
  await lea('DELETE', '/me/consents/biometrie')
  expect(await echt()).toBe(false)
})
