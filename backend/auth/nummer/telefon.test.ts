/*
 * Runs the sign-in by phone from the request for a code to the session, over the routes and
 * against the state that `mitTelefon` sets up. The tests read codes out of that state instead of
 * receiving them, and the newest message stands first in `ausgang`. Time is moved in two ways:
 * `zuletzt` is set back to make an account look long unused, and fake timers go forward to let
 * codes run out. The timers must be made real again at the end of a test, or the next one would
 * start in the future.
 */
import { inSprache, t } from '../../texte'
import { mitTelefon } from './telefonProbe'

test('a code signs in once; its session ends with the sign-out', async () => {
  const { ruf, senden, pruefen, code, zustand } = mitTelefon()
  expect((await senden()).daten.kanal).toBe('sms')
  const gesendet = code()
  const { token } = (await pruefen(gesendet)).daten
  expect(token).toBeTruthy()
  // The state holds no session token in clear, wherever in it the session is kept.
  expect(JSON.stringify(zustand)).not.toContain(token)
  expect((await pruefen(gesendet)).status).toBe(400)
  expect((await ruf('GET', '/me')).status).toBe(403)
})

test('a code warns its owner in their language, whatever a stranger speaks', async () => {
  const { mitglied, senden, code, zustand } = mitTelefon()
  mitglied('lea').konto.language = 'it'
  await senden()
  // Comparing the two texts alone would also pass if both fell back to the same wrong language;
  // the Italian word rules that out.
  const text = inSprache('it', () => t('code.nachricht', '', { code: code() ?? '' }))
  expect([zustand.auth.ausgang[0]?.text, text]).toEqual([text, expect.stringContaining('nessuno')])
})

test('who guesses is stopped, and the right code of its owner works all the same, until its time is over', async () => {
  const { als, senden, pruefen, code, wer } = mitTelefon()
  const fremder = als(undefined, '203.0.113.9')
  await senden()
  const gesendet = code()
  // A fixed guess could be the right code by chance, so it gives way to another one if it is.
  const falsch = gesendet === '000000' ? '111111' : '000000'
  const raten = () => fremder('POST', '/auth/telefon/bestaetigen', { ...wer, code: falsch })
  const stand = []
  for (let i = 0; i < 12; i++) stand.push((await raten()).status)
  // Twelve wrong guesses from elsewhere get the same plain 400 each time, and the owner's code
  // still works after them.
  expect(stand).toEqual(Array(12).fill(400))
  expect((await pruefen(gesendet)).status).toBe(200)

  // The first code has been used up by the sign-in, so the check of its time needs a fresh one.
  await senden()
  jest.useFakeTimers({ now: Date.now() + 11 * 60_000 })
  expect((await pruefen(code())).status).toBe(400)
  jest.useRealTimers()
})

test('a stranger who asks for codes locks nobody out, and does not end the code on its way', async () => {
  const { als, code, mitglied } = mitTelefon()
  mitglied('lea').konto.email = 'lea@velun.example'
  const anfordern = async (von: string) =>
    (await als(undefined, von)('POST', '/auth/login-code', { email: 'lea@velun.example' })).status
  expect(await anfordern('198.51.100.7')).toBe(200)
  // Kept before the other requests come in: the sign-in at the end uses this first code, not the
  // latest.
  const gesendet = code()
  const stand = []
  for (let i = 0; i < 6; i++) stand.push(await anfordern('203.0.113.9'))
  expect(stand).toEqual(Array(6).fill(200))
  expect(await anfordern('198.51.100.7')).toBe(200)
  const { status } = await als()('POST', '/auth/verify', { email: 'lea@velun.example', code: gesendet })
  expect(status).toBe(200)
})

test('a solved puzzle pays for one request', async () => {
  const { ruf, wer, arbeit } = mitTelefon()
  // Solved once and sent twice. All else is the same in both requests, so the 400 can only come
  // from the puzzle being used up.
  const nachweis = await arbeit()
  const anfrage = () => ruf('POST', '/auth/telefon/code', { ...wer, kanal: 'sms', ...nachweis })
  expect((await anfrage()).status).toBe(200)
  expect((await anfrage()).status).toBe(400)
})

test('an account long unused asks for a second code by e-mail', async () => {
  const { ruf, senden, pruefen, code, mitglied, zustand } = mitTelefon('079 111 11 09')
  const konto = { email: 'chiara@velun.example' }
  // 400 days are well over the 180 of `LANGE_WEG_MS`.
  mitglied('chiara', { nummer: '+41791111109', konto, zuletzt: Date.now() - 400 * 24 * 3600_000 })
  await senden()
  const { token, email_noetig, zweit_token } = (await pruefen(code())).daten
  // The right code alone brings no session here, only the token for the second step.
  expect([token, email_noetig]).toEqual([undefined, true])
  expect(zustand.auth.ausgang[0]?.an).toBe('chiara@velun.example')
  jest.useFakeTimers({ now: Date.now() + 11 * 60_000 })
  // Reads `code()` anew at each call: first the one that has run out after 11 minutes, then the
  // one sent again. The same `zweit_token` serves both, so the step outlives its code.
  const zweit = () => ruf('POST', '/auth/telefon/zweitschritt', { zweit_token, code: code() })
  expect((await zweit()).status).toBe(400)
  expect((await ruf('POST', '/auth/telefon/zweitschritt/code', { zweit_token })).status).toBe(200)
  expect((await zweit()).daten.token).toBeTruthy()
  jest.useRealTimers()
})

// `tage` is how long ago Chiara was last there when Anna registers. With 400 days Anna gets the
// number and Chiara's becomes empty; with 0 it is a 409, and Chiara stays the only one besides
// Lea.
test.each([
  ['stays away', 400, 200, ['', '+41791111109']],
  ['comes back meanwhile', 0, 409, ['+41791111109']],
])(
  'whoever has an old number now may join with it; its former owner %s',
  async (_, tage, status, nummern) => {
    const { ruf, senden, pruefen, code, mitglied, zustand } = mitTelefon('079 111 11 09')
    const konto = { email: 'chiara@velun.example' }
    mitglied('chiara', { nummer: '+41791111109', konto, zuletzt: Date.now() - 400 * 24 * 3600_000 })
    await senden()
    const { zweit_token } = (await pruefen(code())).daten
    const { neu, anmelde_token } = (await ruf('POST', '/auth/telefon/zweitschritt/nein', { zweit_token }))
      .daten
    expect(neu).toBe(true)
    // Set between the "no" and the registration, so the absence must be judged again when the
    // number is to be taken.
    mitglied('chiara').zuletzt = Date.now() - tage * 24 * 3600_000
    const anna = { anmelde_token, vorname: 'Anna', volljaehrig: true }
    expect((await ruf('POST', '/auth/telefon/registrieren', anna)).status).toBe(status)
    const alle = Object.values(zustand.mitglieder).filter(({ id }) => id !== 'lea')
    expect(alle.map(({ nummer }) => nummer)).toEqual(nummern)
  },
)

test('a new number just proved takes the place of the old one as the member signs in by e-mail', async () => {
  const { ruf, senden, pruefen, code, mitglied, zustand } = mitTelefon('079 111 11 09')
  mitglied('lea').konto = { ...mitglied('lea').konto, email: 'lea@velun.example', telefon_bestaetigt: true }
  await senden()
  // Nobody has this number, so the proof yields a token for joining. Lea hands it in with her
  // e-mail code below instead of registering.
  const { anmelde_token } = (await pruefen(code())).daten
  await ruf('POST', '/auth/login-code', { email: 'lea@velun.example' })
  const beweis = { email: 'lea@velun.example', code: code(), telefon_token: anmelde_token }
  expect((await ruf('POST', '/auth/verify', beweis)).daten).toMatchObject({ bekannt: true })
  expect(mitglied('lea').nummer).toBe('+41791111109')
  expect(zustand.auth.ausgang[0]).toMatchObject({ an: 'lea@velun.example', kanal: 'email' })
})

test('an old number without an address opens its account to whoever knows its name, or on a device known there', async () => {
  const { als, mitglied, zustand, wer, arbeit } = mitTelefon('079 111 11 09')
  const LANGE = 280 * 24 * 3600_000
  mitglied('frieda', { nummer: '+41791111109', konto: { display_name: 'Frédérique' } })
  const ihres = als('frieda', '127.0.0.1', 'f'.repeat(40))
  // One call makes this device known to Frieda's account; the sign-in without a name further down
  // rests on it.
  await ihres('GET', '/me')
  // Asks for a code as the given caller and confirms it. Each run solves a new puzzle, since one
  // pays for a single request.
  const beweisen = async (ruf: typeof ihres) => {
    await ruf('POST', '/auth/telefon/code', { ...wer, kanal: 'sms', ...(await arbeit()) })
    return (await ruf('POST', '/auth/telefon/bestaetigen', { ...wer, code: zustand.auth.ausgang[0]?.code }))
      .daten
  }
  // Put back before each proof, so that the account counts as long unused whatever the calls
  // before have done to `zuletzt`. 280 days are over the limit of 180.
  mitglied('frieda').zuletzt = Date.now() - LANGE
  const fremder = als()
  const { token, zweit_token, anmelde_token, ...rest } = await beweisen(fremder)
  // `neu` and `vorname_noetig` come together: the caller may name the owner or go on as somebody
  // new.
  expect([token, rest]).toEqual([undefined, { neu: true, vorname_noetig: true }])
  const nennen = async (code: string) =>
    (await fremder('POST', '/auth/telefon/zweitschritt', { zweit_token, code })).status
  // The calls run in this order, so one wrong name doesn't shut out the right one. Case and
  // accents don't matter: 'frederique' passes for 'Frédérique'.
  expect([await nennen('Anna'), await nennen('frederique')]).toEqual([400, 200])

  mitglied('frieda').zuletzt = Date.now() - LANGE
  expect((await beweisen(ihres)).token).toBeTruthy()

  // The next day brings no new guesses.
  mitglied('frieda').zuletzt = Date.now() - LANGE
  const zweite = await beweisen(fremder)
  const falsch = { zweit_token: zweite.zweit_token, code: 'Anna' }
  expect((await fremder('POST', '/auth/telefon/zweitschritt', falsch)).status).toBe(400)
  jest.useFakeTimers({ now: Date.now() + 2 * 24 * 3600_000 })
  const morgen = await beweisen(fremder)
  const nochmal = { zweit_token: morgen.zweit_token, code: 'Frédérique' }
  // Even the right name is refused now: 'Anna' has been tried twice, and two days have not brought
  // the guesses back.
  expect((await fremder('POST', '/auth/telefon/zweitschritt', nochmal)).status).toBe(429)
  const anna = { anmelde_token: morgen.anmelde_token, vorname: 'Anna', volljaehrig: true }
  expect((await fremder('POST', '/auth/telefon/registrieren', anna)).status).toBe(200)
  // Joining as somebody new stays possible without the name. It takes the number from Frieda,
  // whose account remains.
  expect(mitglied('frieda').nummer).toBe('')
  jest.useRealTimers()
})
