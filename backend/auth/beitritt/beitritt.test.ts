import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { mitEmail } from '../adresse'

const EVAS = 'eva@velun.example'
const EVA = {
  email: ` ${EVAS} `,
  display_name: 'Eva',
  nachname: 'Muster',
  telefon: '079 111 11 01',
  telefon_land: 'CH',
  absicht: 'kunde',
  gender: 'frau',
  volljaehrig: true,
  agb_version: '2026-11-20',
  language: 'fr',
  country: 'CH',
  device_label: 'android',
  promoter_vertrag_ok: false,
}

function neue() {
  const { als, mitToken, zustand, mitglied } = probe()
  mitglied('lea', { nummer: '+41791111101', konto: { email: 'lea@velun.example' } })
  const ruf = als()
  const registrieren = (angaben: object = {}) => ruf('POST', '/auth/register', { ...EVA, ...angaben })
  const bestaetigen = (email = EVAS, beitritt?: string) =>
    ruf('POST', '/auth/verify', { email, code: zustand.auth.ausgang[0]?.code, beitritt })
  const alsEva = async (method: string, weg: string, body?: unknown) => {
    const eva = mitEmail(zustand, EVAS)
    return als(eva?.id)(method, weg, body)
  }
  return { ruf, mitToken, zustand, registrieren, bestaetigen, alsEva }
}

afterEach(() => uhrStellen(0))

test('an address becomes a full account once its code has come back, however late; the number is only noted', async () => {
  const { ruf, zustand, registrieren, bestaetigen, alsEva } = neue()
  zustand.anmeldung.fuer = 'niemand'
  expect(await registrieren({ freunde_code: 'LEA24', einladung_kanal: 'wa' })).toMatchObject({
    status: 200,
    daten: {},
  })
  expect(mitEmail(zustand, EVAS)).toBeUndefined()
  uhrStellen(24 * 3600_000)
  expect((await bestaetigen()).status).toBe(400)
  await ruf('POST', '/auth/resend', { email: EVAS })
  expect((await bestaetigen()).daten.token).toBeTruthy()
  expect(mitEmail(zustand, EVAS)).toMatchObject({
    konto: { nur_chat: false, telefon_bestaetigt: false, geburt_offen: true, language: 'fr' },
    geschlecht: 'frau',
    nummer: '',
    nummer_neu: '+41791111101',
    einlader: { mitglied: 'lea', kanal: 'wa' },
  })
  expect((await alsEva('GET', '/me/telefon')).daten).toMatchObject({
    bestaetigt: false,
    vorgemerkt: '+41791111101',
  })
})

test("who joins with a member's address changes nothing there, and hears the same; the code is the member's", async () => {
  const { zustand, registrieren, bestaetigen } = neue()
  const vorher = JSON.stringify(zustand.mitglieder)
  expect(await registrieren({ email: 'lea@velun.example' })).toMatchObject({ status: 200, daten: {} })
  expect(JSON.stringify(zustand.mitglieder)).toBe(vorher)
  expect((await bestaetigen('lea@velun.example')).daten.token).toBeTruthy()
  expect(Object.keys(zustand.mitglieder)).toEqual(['lea'])
})

test('a stranger who fills in a form for the same address decides nothing about the account', async () => {
  const { zustand, registrieren, bestaetigen } = neue()
  const { beitritt } = (await registrieren()).daten
  await registrieren({ display_name: 'Böse', freunde_code: 'LEA24' })
  await bestaetigen(EVAS, beitritt)
  expect(mitEmail(zustand, EVAS)).toMatchObject({ konto: { display_name: 'Eva' }, einlader: undefined })
  expect(zustand.beitritt.offene).toEqual({})
})

test.each([
  [{ display_name: ' ' }],
  [{ nachname: undefined }],
  [{ telefon: '12' }],
  [{ gender: undefined }],
  [{ absicht: 'chef' }],
  [{ volljaehrig: false }],
  [{ birth_date: '2020-01-01' }],
])('%j is refused, and no mail goes out', async (angaben) => {
  const { zustand, registrieren } = neue()
  expect((await registrieren(angaben)).status).toBe(400)
  expect(zustand.auth.ausgang).toEqual([])
})

test('the birth date is set once, by who is of age', async () => {
  const { registrieren, bestaetigen, alsEva } = neue()
  await registrieren()
  await bestaetigen()
  const setzen = async (birth_date: string) =>
    (await alsEva('PUT', '/me/geburtsdatum', { birth_date })).status
  // The reply to the first was lost.
  expect([await setzen('1996-04-12'), await setzen('1996-04-12')]).toEqual([200, 200])
  expect((await alsEva('GET', '/me')).daten.geburt_offen).toBe(false)
  expect(await setzen('1990-01-01')).toBe(409)
})

test('whoever says that they are too young stays out until they no longer are, whatever they say next', async () => {
  const { ruf, registrieren, bestaetigen, mitToken } = neue()
  await registrieren()
  const eva = mitToken((await bestaetigen()).daten.token)
  const jahr = new Date().getFullYear()
  const setzen = async (birth_date: string) => (await eva('PUT', '/me/geburtsdatum', { birth_date })).status
  expect([await setzen(`${jahr - 17}-12-31`), await setzen('1990-01-01')]).toEqual([400, 403])
  const anmelden = async () => {
    await ruf('POST', '/auth/login-code', { email: EVAS })
    return bestaetigen()
  }
  expect((await anmelden()).daten.fehler).toContain(`31.12.${jahr + 1}`)
  uhrStellen(2 * 366 * 24 * 3600_000)
  expect((await anmelden()).status).toBe(200)
})

test('what somebody joins for is not asked again: the first steps follow from it, and so does the application', async () => {
  const { registrieren, bestaetigen, alsEva } = neue()
  await registrieren({ absicht: 'beides', promoter_vertrag_ok: true })
  await bestaetigen()
  const { popup, schritte } = (await alsEva('GET', '/me/einstieg')).daten
  expect(popup).toBe(false)
  expect(schritte.map(({ schritt }: { schritt: string }) => schritt)).toEqual([
    'konto',
    'kontakte',
    'promoter',
  ])
  expect((await alsEva('GET', '/me/rolle')).daten).toMatchObject({ antrag_vorgemerkt: true, rolle: 'kunde' })
})
