import { createHash } from 'node:crypto'
import { probe } from '../probe'

const NUMMER = { nummer: '079 111 11 01', land: 'CH' }

function mitCode(nummer = NUMMER) {
  const { als, zustand } = probe()
  const ruf = als()
  const arbeit = async () => {
    const { aufgabe, bits } = (await ruf('GET', '/auth/telefon/aufgabe')).daten
    for (let n = 0; ; n++) {
      const wort = createHash('sha256').update(`${aufgabe}:${n}`).digest().readUInt32BE()
      if (wort >>> (32 - bits) === 0) return { aufgabe, loesung: String(n) }
    }
  }
  const senden = async (kanal = 'sms') =>
    ruf('POST', '/auth/telefon/code', { ...nummer, kanal, ...(await arbeit()) })
  const pruefen = (code: string | undefined) =>
    ruf('POST', '/auth/telefon/bestaetigen', { ...nummer, code, device_label: 'Test' })
  return { als, zustand, ruf, arbeit, senden, pruefen, code: () => zustand.auth.ausgang[0]?.code }
}

test('a code signs in once; its session ends with the sign-out', async () => {
  const { ruf, senden, pruefen, code, zustand } = mitCode()
  expect((await senden()).daten.kanal).toBe('sms')
  const gesendet = code()
  const { token } = (await pruefen(gesendet)).daten
  expect(token).toBeTruthy()
  expect(JSON.stringify(zustand)).not.toContain(token)
  expect((await pruefen(gesendet)).status).toBe(400)
  expect((await ruf('GET', '/me')).status).toBe(403)
})

test('guessing ends the code, and time does', async () => {
  const { senden, pruefen, code } = mitCode()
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
  const { ruf, arbeit } = mitCode()
  const nachweis = await arbeit()
  const anfrage = () => ruf('POST', '/auth/telefon/code', { ...NUMMER, kanal: 'sms', ...nachweis })
  expect((await anfrage()).status).toBe(200)
  expect((await anfrage()).status).toBe(400)
})

test('an account long unused asks for a second code by e-mail', async () => {
  const { ruf, senden, pruefen, code, zustand } = mitCode({ nummer: '+41791111109', land: 'CH' })
  await senden()
  const { token, email_noetig, zweit_token } = (await pruefen(code())).daten
  expect([token, email_noetig]).toEqual([undefined, true])
  expect(zustand.auth.ausgang[0]?.an).toBe('chiara@velun.example')
  const zweit = await ruf('POST', '/auth/telefon/zweitschritt', { zweit_token, code: code() })
  expect(zweit.daten.token).toBeTruthy()
})
