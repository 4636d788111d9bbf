import { probe } from '../probe'
import { app } from './app'

/** As a browser asks for a page. */
const seite = (weg: string, kopf = {}) => app(probe().lager).request(weg, { headers: kopf })

test('our pages run no script but their own, stand in no frame, and stay in no browser', async () => {
  const antwort = await seite('/login')
  const regel = antwort.headers.get('Content-Security-Policy') ?? ''
  const [, nonce] = /'nonce-([^']+)'/.exec(regel) ?? []
  expect(await antwort.text()).toContain(`<script nonce="${nonce}">`)
  expect(regel).toContain("default-src 'none'")
  expect(regel).toContain("frame-ancestors 'none'")
  expect(Object.fromEntries(antwort.headers)).toMatchObject({
    'cache-control': 'no-store',
    'x-content-type-options': 'nosniff',
    'x-frame-options': 'DENY',
    'referrer-policy': 'same-origin',
  })
})

test('what a page says itself is stricter and holds; the app’s calls carry none of it', async () => {
  const karte = await seite('/ortskarte/nirgends')
  expect(karte.headers.get('Referrer-Policy')).toBe('no-referrer')
  const ruf = await seite('/auth/telefon/stand', { 'X-Velun-App': 'app' })
  expect([ruf.status, ruf.headers.get('Content-Security-Policy')]).toEqual([200, null])
})
