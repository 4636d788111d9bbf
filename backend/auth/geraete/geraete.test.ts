import { probe } from '../../probe'
import { ueberallAbmelden } from '../sitzungen'

const LEAS = '+41791111101'

/** Lea is signed in here and wants to be on a new device as well. */
async function neuesGeraet(nummer = LEAS) {
  const { als, mitglied, zustand } = probe()
  mitglied('lea', { nummer: LEAS })
  const [neu, lea, fremde] = [als(), als('lea'), als('noah')]
  const { status, daten } = await neu('POST', '/auth/geraet-anfrage', { nummer, device_label: 'Pixel 9' })
  const { anfrage } = daten
  const stand = async () => (await neu('POST', '/auth/geraet-anfrage/stand', { anfrage })).daten
  const tippen = (code: string) => neu('POST', '/auth/geraet-anfrage/code', { anfrage, code })
  const offene = async () => (await lea('GET', '/me/geraet-anfragen')).daten.anfragen
  return { neu, lea, fremde, stand, tippen, offene, status, daten, zustand }
}

test.each([
  [true, 'angemeldet'],
  [false, 'abgelehnt'],
])('the answer %p on the other device', async (ja, ende) => {
  const { lea, fremde, stand, offene, daten } = await neuesGeraet()
  const [{ id, geraet }] = await offene()
  expect([geraet, (await stand()).stand, id === daten.anfrage]).toEqual(['Pixel 9', 'offen', false])
  expect((await fremde('POST', `/me/geraet-anfragen/${id}`, { ja })).status).toBe(404)
  expect((await lea('POST', `/me/geraet-anfragen/${id}`, { ja })).status).toBe(200)
  expect(await stand()).toMatchObject({ stand: ende, ...(ja && { token: expect.any(String) }) })
  expect((await lea('POST', `/me/geraet-anfragen/${id}`, { ja: !ja })).status).toBe(409)
  expect(await offene()).toEqual([])
})

test('the code that the other device shows lets the new one in; five guesses end it', async () => {
  const { lea, tippen, offene, stand } = await neuesGeraet()
  const [{ code }] = await offene()
  const falsch = code === '000000' ? '111111' : '000000'
  expect((await tippen(falsch)).status).toBe(400)
  const { token } = (await tippen(code)).daten
  expect(token).toBeTruthy()
  // The device asks by itself at the same time: whichever answer it takes must hold.
  expect((await stand()).token).toBe(token)
  const neues = (await lea('GET', '/me/sessions')).daten.find(({ diese }: { diese: boolean }) => !diese)
  await lea('DELETE', `/me/sessions/${neues.id}`)
  expect(await stand()).toEqual({ stand: 'abgelaufen' })

  const zweites = await neuesGeraet()
  for (let i = 0; i < 5; i++) await zweites.tippen(falsch)
  const [{ code: richtig }] = await zweites.offene()
  expect(await zweites.tippen(richtig)).toMatchObject({
    status: 429,
    daten: { fehler: expect.stringContaining('Versuche') },
  })
})

test('an unknown number gets the same answer, and nothing ever comes of it', async () => {
  const { status, daten, stand, tippen, offene } = await neuesGeraet('+41791111199')
  expect([status, Object.keys(daten)]).toEqual([200, ['anfrage', 'gueltig_s']])
  expect(await stand()).toEqual({ stand: 'offen' })
  expect((await tippen('123456')).status).toBe(400)
  expect(await offene()).toEqual([])
})

test('the key of a device signs in until its account is signed out everywhere', async () => {
  const { neu, lea, fremde, zustand } = await neuesGeraet()
  const { schluessel, id } = (await lea('POST', '/me/geraet-schluessel', { geraet: 'Android' })).daten
  expect(JSON.stringify(zustand)).not.toContain(schluessel)
  expect((await fremde('GET', '/me/geraet-schluessel')).daten.ids).toEqual([])
  await fremde('DELETE', `/me/geraet-schluessel/${id}`)
  const anmelden = () => neu('POST', '/auth/geraet-login', { schluessel, geraet: 'Android' })
  expect((await anmelden()).daten.token).toBeTruthy()
  ueberallAbmelden(zustand, 'lea')
  expect((await anmelden()).status).toBe(403)
})
