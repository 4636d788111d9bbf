import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'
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

afterEach(() => uhrStellen(0))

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
  // A no takes back a yes, not the other way round.
  expect((await lea('POST', `/me/geraet-anfragen/${id}`, { ja: !ja })).status).toBe(ja ? 200 : 409)
  expect((await stand()).stand).toBe(ja ? 'abgelaufen' : ende)
  expect(await offene()).toEqual([])
})

test('a no that comes an hour later ends the device, and whom it has let in meanwhile', async () => {
  const { als, mitToken, mitglied } = probe()
  mitglied('lea', { nummer: LEAS })
  const lea = als('lea')
  const einlassen = async (wer: typeof lea, von: string) => {
    const { anfrage } = (await als(undefined, von)('POST', '/auth/geraet-anfrage', { nummer: LEAS })).daten
    const [{ id }] = (await wer('GET', '/me/geraet-anfragen')).daten.anfragen
    await wer('POST', `/me/geraet-anfragen/${id}`, { ja: true })
    const { token } = (await als()('POST', '/auth/geraet-anfrage/stand', { anfrage })).daten
    return { id, fremde: mitToken(token) }
  }
  const { id, fremde } = await einlassen(lea, '203.0.113.1')
  const zweite = (await einlassen(fremde, '203.0.113.2')).fremde
  expect([await fremde('GET', '/me'), await zweite('GET', '/me')]).toMatchObject([
    { status: 200 },
    { status: 200 },
  ])

  uhrStellen(3600_000)
  expect((await lea('POST', `/me/geraet-anfragen/${id}`, { ja: false })).status).toBe(200)
  expect([await fremde('GET', '/me'), await zweite('GET', '/me')]).toMatchObject([
    { status: 403 },
    { status: 403 },
  ])
  expect((await lea('GET', '/me')).status).toBe(200)
})

test('while a stranger asks too, no yes lets anybody in, and the code only the device on which it is typed', async () => {
  const { als, mitglied } = probe()
  mitglied('lea', { nummer: LEAS })
  const lea = als('lea')
  const bitten = async (ruf: typeof lea, vorige?: string) =>
    (await ruf('POST', '/auth/geraet-anfrage', { nummer: LEAS, vorige })).daten.anfrage
  const stand = async (anfrage: string) =>
    (await als()('POST', '/auth/geraet-anfrage/stand', { anfrage })).daten.stand
  const offene = async () => (await lea('GET', '/me/geraet-anfragen')).daten.anfragen
  const ja = (id: string) => lea('POST', `/me/geraet-anfragen/${id}`, { ja: true })

  const fremde = await Promise.all([1, 2, 3].map((i) => bitten(als(undefined, `203.0.113.${i}`))))
  const [{ id }] = await offene()
  const neues = als(undefined, '198.51.100.7')
  const abgebrochen = await bitten(neues)
  await neues('POST', '/auth/geraet-anfrage/zurueck', { anfrage: abgebrochen })
  // Hers is gone: the yes to what is left would be a stranger's.
  expect((await ja(id)).status).toBe(409)
  const ihre = await bitten(neues, abgebrochen)
  for (const eine of await offene()) expect([eine.nur_code, (await ja(eine.id)).status]).toEqual([true, 409])

  const [{ code }] = await offene()
  expect((await neues('POST', '/auth/geraet-anfrage/code', { anfrage: ihre, code })).daten.token).toBeTruthy()
  expect(await Promise.all(fremde.map(stand))).toEqual(Array(3).fill('abgelehnt'))
  expect(await offene()).toEqual([])
})

test('whoever was refused and asks again an hour later gets in by no mere yes, however tired the member is', async () => {
  const { als, mitglied } = probe()
  mitglied('lea', { nummer: LEAS })
  const [lea, fremder, neues] = [als('lea'), als(undefined, '203.0.113.1'), als(undefined, '198.51.100.7')]
  const bitten = async (ruf: typeof lea) =>
    (await ruf('POST', '/auth/geraet-anfrage', { nummer: LEAS })).daten.anfrage
  const antworten = async (ja: boolean) => {
    const [{ id, nur_code, code }] = (await lea('GET', '/me/geraet-anfragen')).daten.anfragen
    return { nur_code, code, status: (await lea('POST', `/me/geraet-anfragen/${id}`, { ja })).status }
  }
  await bitten(fremder)
  expect(await antworten(false)).toMatchObject({ nur_code: false, status: 200 })
  uhrStellen(3600_000)
  await bitten(fremder)
  expect(await antworten(true)).toMatchObject({ nur_code: true, status: 409 })
  const anfrage = await bitten(neues)
  const { code } = await antworten(true)
  expect((await neues('POST', '/auth/geraet-anfrage/code', { anfrage, code })).daten.token).toBeTruthy()
})

test('a device that begins anew is let in by the question that is still shown elsewhere', async () => {
  const { als, mitglied } = probe()
  mitglied('lea', { nummer: LEAS })
  const [lea, neues] = [als('lea'), als()]
  const bitten = async (vorige?: string) =>
    (await neues('POST', '/auth/geraet-anfrage', { nummer: LEAS, vorige })).daten.anfrage
  const alte = await bitten()
  const [gezeigt] = (await lea('GET', '/me/geraet-anfragen')).daten.anfragen
  await neues('POST', '/auth/geraet-anfrage/zurueck', { anfrage: alte })
  const neue = await bitten(alte)
  expect((await lea('GET', '/me/geraet-anfragen')).daten.anfragen).toMatchObject([
    { code: gezeigt.code, nur_code: false },
  ])
  expect((await lea('POST', `/me/geraet-anfragen/${gezeigt.id}`, { ja: true })).status).toBe(200)
  expect((await neues('POST', '/auth/geraet-anfrage/stand', { anfrage: neue })).daten.token).toBeTruthy()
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
