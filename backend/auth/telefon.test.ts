import { mitTelefon } from './telefonProbe'

test('a code signs in once; its session ends with the sign-out', async () => {
  const { ruf, senden, pruefen, code, zustand } = mitTelefon()
  expect((await senden()).daten.kanal).toBe('sms')
  const gesendet = code()
  const { token } = (await pruefen(gesendet)).daten
  expect(token).toBeTruthy()
  expect(JSON.stringify(zustand)).not.toContain(token)
  expect((await pruefen(gesendet)).status).toBe(400)
  expect((await ruf('GET', '/me')).status).toBe(403)
})

test('guessing ends the code, and time does', async () => {
  const { senden, pruefen, code } = mitTelefon()
  await senden()
  const falsch = code() === '000000' ? '111111' : '000000'
  for (let i = 0; i < 5; i++) expect((await pruefen(falsch)).status).toBe(400)
  expect((await pruefen(code())).status).toBe(400)

  await senden()
  jest.useFakeTimers({ now: Date.now() + 11 * 60_000 })
  expect((await pruefen(code())).status).toBe(400)
  jest.useRealTimers()
})

test('a solved puzzle pays for one request', async () => {
  const { ruf, wer, arbeit } = mitTelefon()
  const nachweis = await arbeit()
  const anfrage = () => ruf('POST', '/auth/telefon/code', { ...wer, kanal: 'sms', ...nachweis })
  expect((await anfrage()).status).toBe(200)
  expect((await anfrage()).status).toBe(400)
})

test('an account long unused asks for a second code by e-mail', async () => {
  const { ruf, senden, pruefen, code, mitglied, zustand } = mitTelefon('079 111 11 09')
  const konto = { email: 'chiara@velun.example' }
  mitglied('chiara', { nummer: '+41791111109', konto, zuletzt: Date.now() - 400 * 24 * 3600_000 })
  await senden()
  const { token, email_noetig, zweit_token } = (await pruefen(code())).daten
  expect([token, email_noetig]).toEqual([undefined, true])
  expect(zustand.auth.ausgang[0]?.an).toBe('chiara@velun.example')
  const zweit = await ruf('POST', '/auth/telefon/zweitschritt', { zweit_token, code: code() })
  expect(zweit.daten.token).toBeTruthy()
})
