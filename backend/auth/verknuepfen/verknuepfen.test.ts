import { app } from '../../app/app'
import { probe } from '../../probe'
import { uhrStellen } from '../../uhr'

afterEach(() => uhrStellen(0))

/** A browser on the website that keeps its cookies. */
function browser(lager: Parameters<typeof app>[0]) {
  const alles = app(lager)
  const kekse = new Map<string, string>()
  return async (weg: string) => {
    const Cookie = [...kekse].map((einer) => einer.join('=')).join('; ')
    const antwort = await alles.request(weg, { headers: { Cookie, 'User-Agent': 'Firefox Linux' } })
    for (const keks of antwort.headers.getSetCookie()) {
      const [name = '', wert = ''] = keks.split(';')[0]?.split('=') ?? []
      kekse.set(name, wert)
    }
    return { status: antwort.status, ziel: antwort.headers.get('Location'), text: await antwort.text() }
  }
}

const linkIn = (seite: string) => /https?:\S+\/v\/[A-Z0-9]+/.exec(seite)?.[0] ?? ''

test('a computer is signed in by its link, once, and ended from the phone', async () => {
  const { als, lager } = probe()
  const [lea, noah] = [als('lea'), als('noah')]
  const computer = browser(lager)
  const qr = linkIn((await computer('/login')).text)
  expect(linkIn((await computer('/login')).text)).toBe(qr)
  expect((await computer('/konto')).ziel).toBe('/login?ziel=%2Fkonto')

  expect((await lea('POST', '/me/geraete/qr/pruefen', { qr })).daten).toEqual({ geraet: 'Firefox, Linux' })
  expect((await lea('POST', '/me/geraete/qr/bestaetigen', { qr })).status).toBe(200)
  expect((await noah('POST', '/me/geraete/qr/bestaetigen', { qr })).status).toBe(410)
  expect((await computer('/konto')).text).toContain('Lea')
  // The sign-in leads on to the page that asked for it, never to another site.
  expect((await computer('/login?ziel=%2Fstart%3Fp%3DX')).ziel).toBe('/start?p=X')
  expect((await computer('/login?ziel=%2F%2Fboese.example')).ziel).toBe('/konto')

  const { geraete } = (await lea('GET', '/me/geraete/verknuepft')).daten
  expect(geraete).toMatchObject([{ geraet: 'Firefox, Linux' }])
  await lea('DELETE', `/me/geraete/verknuepft/${geraete[0].id}`)
  expect((await computer('/konto')).ziel).toBe('/login?ziel=%2Fkonto')
})

test('a link runs out, and one of another site’s is refused', async () => {
  const { als, lager } = probe()
  const lea = als('lea')
  const qr = linkIn((await browser(lager)('/login')).text)
  const fremd = qr.replace('localhost', 'velun.boese.example')
  expect((await lea('POST', '/me/geraete/qr/pruefen', { qr: fremd })).status).toBe(400)
  uhrStellen(6 * 60_000)
  expect((await lea('POST', '/me/geraete/qr/bestaetigen', { qr })).status).toBe(410)
})

test('a browser has one sign-in by one-time links, which ends with the device that opened it', async () => {
  const { als, lager, zustand } = probe()
  const computer = browser(lager)
  const [lea, noah] = [als('lea'), als('noah')]
  for (const wer of [lea, noah, lea, lea]) {
    const { url } = (await wer('POST', '/auth/einmal-link', { ziel: '/konto' })).daten
    expect((await computer(new URL(url).pathname)).ziel).toBe('/konto')
  }
  const offene = Object.values(zustand.auth.sitzungen).filter(({ geraet }) => geraet === 'Website')
  expect(offene.map(({ mitglied }) => mitglied)).toEqual(['lea'])
  await lea('POST', '/auth/logout')
  expect((await computer('/konto')).ziel).toBe('/login?ziel=%2Fkonto')
})
