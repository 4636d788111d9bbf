import { createHash } from 'node:crypto'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
import { mitTelefon } from '../nummer/telefonProbe'

const LEAS = 'lea@velun.example'
const HANDY = 'h'.repeat(40)

function leute() {
  const alles = probe()
  const { als, mitglied, zustand } = alles
  mitglied('lea', { konto: { email: LEAS } })
  const senden = (ruf: ReturnType<typeof als>, email = LEAS) => ruf('POST', '/auth/login-code', { email })
  const code = () => zustand.auth.ausgang[0]?.code
  const falsch = () => (code() === '000000' ? '111111' : '000000')
  const pruefen = (ruf: ReturnType<typeof als>, wert = falsch()) =>
    ruf('POST', '/auth/verify', { email: LEAS, code: wert })
  return { ...alles, senden, code, falsch, pruefen }
}

const anzahl = async (n: number, tun: (i: number) => Promise<{ status: number }>) => {
  const stand: number[] = []
  for (let i = 0; i < n; i++) stand.push((await tun(i)).status)
  return stand
}

afterEach(() => uhrStellen(0))

test('other accounts and other ways in bring no new tries', async () => {
  const { als, mitglied, senden, falsch, pruefen } = leute()
  await senden(als())
  expect(await anzahl(4, (i) => pruefen(als(`frei${i}`)))).toEqual(Array(4).fill(400))
  const raten = (password: string) => als('frei9')('POST', '/auth/login', { email: LEAS, password })
  expect(await anzahl(4, (i) => raten(`${i}`))).toEqual(Array(4).fill(400))

  // One more account would like to become one with Lea's.
  Object.assign(mitglied('frei').konto, { telefon_bestaetigt: false })
  const frei = als('frei')
  const { zusammenfuehren } = (await frei('POST', '/me/konto-sichern', { email: LEAS })).daten
  const vereinen = () =>
    frei('POST', '/me/konto-zusammenfuehren', { token: zusammenfuehren.token, ja: true, code: falsch() })
  expect(await anzahl(3, vereinen)).toEqual([400, 400, 429])
  expect((await pruefen(als('frei8'))).status).toBe(429)
})

test('strangers together get some fifty tries a day, and the member still signs in on their own phone', async () => {
  const { als, lager, senden, code, pruefen, zustand } = leute()
  const handy = als('lea', '198.51.100.7', HANDY)
  await handy('GET', '/me')
  await handy('POST', '/auth/logout')
  await senden(als(undefined, '203.0.113.200'))
  const stand = await anzahl(66, (i) => pruefen(als(undefined, `203.0.113.${i % 11}`)))
  expect(stand.filter((status) => status === 400)).toHaveLength(50)
  expect((await pruefen(als(undefined, '198.51.100.9'), code())).status).toBe(429)
  // Its name must be its own: being signed in elsewhere does not help.
  expect((await pruefen(als('fremd', '198.51.100.9', 'f'.repeat(40)), code())).status).toBe(429)

  expect((await senden(handy)).status).toBe(200)
  expect((await pruefen(handy, code())).daten.token).toBeTruthy()
  expect(JSON.stringify([zustand.betrieb.langeGebremst, lager.zustand.auth.bekannte])).not.toMatch(
    /lea@|hhhh/,
  )
  uhrStellen(25 * 3600_000)
  await senden(als())
  expect((await pruefen(als(), code())).status).toBe(200)
})

test('a device that was ended from another one is a stranger again', async () => {
  const { als, zustand } = leute()
  const verloren = als('lea', '198.51.100.7', HANDY)
  const neues = als('lea', '198.51.100.7', 'n'.repeat(40))
  for (const ruf of [verloren, neues]) await ruf('GET', '/me')
  const { daten } = await neues('GET', '/me/sessions')
  const { id } = daten.find(({ diese }: { diese: boolean }) => !diese)
  await neues('DELETE', `/me/sessions/${id}`)
  const hash = (wer: string) => createHash('sha256').update(`geraet ${wer}`).digest('base64url')
  expect(Object.keys(zustand.auth.bekannte.lea ?? {})).toEqual([hash('n'.repeat(40))])
})

test('ten codes a day are sent that nobody uses, then one an hour, and a class of thirty joins behind one address', async () => {
  const { als, senden, code, zustand } = leute()
  const mails = () => zustand.auth.ausgang.length
  expect(await anzahl(18, (i) => senden(als(`frei${i}`, `203.0.113.${i % 3}`)))).toEqual(Array(18).fill(200))
  expect(mails()).toBe(10)

  const kind = async (i: number) => {
    const email = `kind${i}@schule.example`
    zustand.beitritt.kurz = true
    const ruf = als(undefined, '192.0.2.1')
    const angaben = { email, display_name: 'Kind', nachname: 'M', absicht: 'kunde', gender: 'frau' }
    const rest = { telefon: `07911122${10 + i}`, telefon_land: 'CH', volljaehrig: true, agb_version: '1' }
    await ruf('POST', '/auth/register', { ...angaben, ...rest, language: 'de', country: 'CH' })
    // Everybody mistypes it once.
    await ruf('POST', '/auth/verify', { email, code: code() === '000000' ? '111111' : '000000' })
    return ruf('POST', '/auth/verify', { email, code: code() })
  }
  expect(await anzahl(30, kind)).toEqual(Array(30).fill(200))
})

const NUMMER = '+41791111101'

const TOKEN = expect.any(String)

test.each([
  ['an owner without their phone is in', NUMMER, 0, { token: TOKEN }],
  ['whoever comes back after a year says their name', NUMMER, 365, { vorname_noetig: true }],
  ['whoever is new can join', '+41791111109', 0, { neu: true, anmelde_token: TOKEN }],
])('whatever strangers use up, within the hour %s: by the number', async (_, nummer, tage, ergebnis) => {
  const { als, code, zustand, wer, arbeit, mitglied } = mitTelefon(nummer)
  mitglied('lea').zuletzt -= tage * 24 * 3600_000
  const neues = als(undefined, '198.51.100.9')
  const senden = async (ruf: typeof neues, kanal = 'sms') =>
    (await ruf('POST', '/auth/telefon/code', { ...wer, kanal, ...(await arbeit()) })).status
  for (let i = 0; i < 12; i++) expect(await senden(als(undefined, `203.0.113.${i % 3}`))).toBe(200)
  const falsch = () => (code() === '000000' ? '111111' : '000000')
  for (let i = 0; i < 60; i++)
    await als(undefined, `203.0.113.${i % 6}`)('POST', '/auth/telefon/bestaetigen', {
      ...wer,
      code: falsch(),
    })

  // The last message of the strangers' still holds half an hour later, and no new one comes.
  uhrStellen(30 * 60_000)
  const vorher = zustand.auth.ausgang.length
  expect([await senden(neues), zustand.auth.ausgang.length]).toEqual([200, vorher])
  const erster = await neues('POST', '/auth/telefon/bestaetigen', { ...wer, code: code() })
  expect(erster.daten).toMatchObject({ email_noetig: true, viele_versuche: true })
  const { zweit_token } = erster.daten
  const zweiter = (welcher?: string) =>
    neues('POST', '/auth/telefon/zweitschritt', { zweit_token, code: welcher })
  expect([zustand.auth.ausgang[0]?.an, (await zweiter(falsch())).status]).toEqual([nummer, 400])
  // Nobody gets around it by saying that the account isn't theirs.
  expect((await neues('POST', '/auth/telefon/zweitschritt/nein', { zweit_token })).status).toBe(400)
  expect((await zweiter(code())).daten).toMatchObject(ergebnis)
})

test('and by the address, with a link that nobody can guess', async () => {
  const { als, senden, pruefen, code, zustand } = leute()
  const vergessen = (von: string) => als(undefined, von)('POST', '/auth/passwort-vergessen', { email: LEAS })
  await senden(als())
  await anzahl(60, (i) => pruefen(als(undefined, `203.0.113.${i % 6}`)))
  await anzahl(20, (i) => vergessen(`203.0.113.${i % 6}`))
  const neues = als(undefined, '198.51.100.9')
  const { status, daten } = await pruefen(neues, code())
  expect([status, daten.fehler]).toEqual([429, expect.stringContaining('Passwort vergessen')])
  expect((await vergessen('198.51.100.9')).status).toBe(200)
  const token = /token=([\w-]+)/.exec(zustand.auth.ausgang[0]?.text ?? '')?.[1]
  expect(
    (await neues('POST', '/auth/passwort-neu', { token, password: 'ganz neu hier' })).daten.token,
  ).toBeTruthy()
})
