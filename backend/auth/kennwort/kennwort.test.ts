import { app } from '../../app/app'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

const LEAS = 'lea@velun.example'
const GEHEIM = ' Käse & Brot '

async function mitLink() {
  const { als, zustand, mitglied, lager } = probe()
  mitglied('lea', { konto: { email: LEAS } })
  const ruf = als()
  const verlangen = (email = LEAS) => ruf('POST', '/auth/passwort-vergessen', { email })
  const link = () => zustand.auth.ausgang[0]?.text.match(/token=([\w-]+)/)?.[1]
  const setzen = (password = GEHEIM, token = link(), wer = ruf) =>
    wer('POST', '/auth/passwort-neu', { token, password, device_label: 'Test' })
  const anmelden = (password: string, email = LEAS) =>
    ruf('POST', '/auth/login', { email, password, device_label: 'Test' })
  await verlangen()
  return { als, zustand, lager, mitglied, ruf, verlangen, setzen, anmelden }
}

afterEach(() => uhrStellen(0))

test('a new password works as it was typed, and ends every other sign-in and key', async () => {
  const { als, zustand, ruf, setzen, anmelden } = await mitLink()
  const woanders = als('lea')
  const { schluessel } = (await woanders('POST', '/me/geraet-schluessel', { geraet: 'Alt' })).daten
  expect((await setzen()).daten.token).toBeTruthy()
  expect((await woanders('GET', '/me')).status).toBe(403)
  expect((await ruf('POST', '/auth/geraet-login', { schluessel })).status).toBe(403)

  expect((await anmelden(GEHEIM)).daten).toEqual({ token: expect.any(String), verified: true })
  expect((await anmelden(GEHEIM.trim())).status).toBe(400)
  expect(JSON.stringify(zustand.kennwort)).not.toContain('Käse')
})

test('a link sets one password, within the hour, for its own account', async () => {
  const { als, verlangen, setzen, mitglied } = await mitLink()
  expect((await setzen('zu kurz')).status).toBe(400)
  expect((await setzen(GEHEIM, undefined, als('noah'))).status).toBe(409)
  // Two at once: one of them counts.
  const stand = (await Promise.all([setzen(), setzen()])).map(({ status }) => status)
  expect(stand.sort()).toEqual([200, 400])
  await verlangen()
  mitglied('lea').konto.email = 'neu@velun.example'
  expect((await setzen()).status).toBe(400)
  mitglied('lea').konto.email = LEAS
  uhrStellen(61 * 60_000)
  expect((await setzen()).status).toBe(400)
})

test('the link leads to us, whatever host the call was sent to', async () => {
  const { zustand, lager } = await mitLink()
  const body = JSON.stringify({ email: LEAS })
  await app(lager).request('http://boese.example/auth/passwort-vergessen', { method: 'POST', body })
  expect(zustand.auth.ausgang).toHaveLength(2)
  expect(JSON.stringify(zustand.auth.ausgang)).not.toContain('boese')
})

test('nobody learns whether an address has an account or a password', async () => {
  const { zustand, verlangen, setzen, anmelden } = await mitLink()
  const ohnePasswort = await anmelden(GEHEIM)
  await setzen()
  const antworten = [await anmelden('falsches Wort'), await anmelden(GEHEIM, 'niemand@velun.example')]
  for (const { status, daten } of antworten)
    expect({ status, daten }).toEqual({ status: 400, daten: ohnePasswort.daten })
  expect(await verlangen('niemand@velun.example')).toMatchObject({ status: 200, daten: {} })
  expect(zustand.auth.ausgang).toHaveLength(1)
})
