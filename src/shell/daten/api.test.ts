import { handyPflichtMelden } from '../konto/handyPflicht'
import { ApiFehler } from './ApiFehler'
import { api, apiForm } from './api'
import { bildQuelle } from './bildQuelle'

jest.mock('./einstellungen', () => ({
  API_URL: 'https://velun.example',
  APP_SCHLUESSEL: 'app',
  VERTRIEB: 'apk',
}))
jest.mock('../konto/token', () => ({ tokenLesen: async () => 'geheim' }))

function antwortet(status: number, body: string, kopf = {}) {
  const anfrage = jest.fn(async () => new Response(status === 204 ? null : body, { status, headers: kopf }))
  global.fetch = anfrage as unknown as typeof fetch
  return anfrage
}

test.each([
  [204, '', null],
  [200, '', null],
  [200, '{"a":1}', { a: 1 }],
])('a reply of %i with %p gives %j', async (status, body, ergebnis) => {
  antwortet(status, body)
  expect(await api('/me')).toEqual(ergebnis)
})

test.each([
  [204, ''],
  [200, 'OK'],
  [200, 'true'],
])('a change answered with %i and %p has succeeded', async (status, body) => {
  antwortet(status, body)
  expect(await api('/me', 'PUT')).toEqual({})
})

test.each(['GET', 'POST'])('a page in place of the reply to %s is no connection', async (method) => {
  antwortet(200, ' <html>')
  await expect(api('/me', method)).rejects.toMatchObject({ status: 0 })
})

test.each([
  ['{"fehler":"Voll.","details":{"n":3}}', 'Voll.', { n: 3 }],
  ['{"detail":"Not found"}', 'Not found', undefined],
  ['oops', 'Fehler 500', undefined],
])('a failure that says %p reads %p', async (body, message, details) => {
  antwortet(500, body)
  await expect(api('/me')).rejects.toMatchObject({ status: 500, message, details })
})

test('out of reach is status 0 and names the host', async () => {
  global.fetch = async () => Promise.reject(new TypeError('Zeit'))
  await expect(api('/me')).rejects.toEqual(
    new ApiFehler(0, 'Keine Verbindung zu velun.example — Internet prüfen (Zeit)'),
  )
})

test('deleting again after a lost reply succeeds when it is gone; else it fails as any call', async () => {
  antwortet(404, '{"fehler":"Fort."}')
  await expect(api('/plan/1', 'DELETE')).rejects.toMatchObject({ status: 404 })
  global.fetch = async () => Promise.reject(new TypeError('Zeit'))
  await expect(api('/plan/1', 'DELETE')).rejects.toMatchObject({ status: 0 })
  antwortet(404, '{"fehler":"Fort."}')
  await expect(api('/plan/1', 'DELETE')).resolves.toEqual({})
  await expect(api('/plan/1', 'DELETE')).rejects.toMatchObject({ status: 404 })
})

test('only a 403 with the header asks for the phone, and the call still fails', async () => {
  const melden = jest.fn()
  handyPflichtMelden(melden)
  antwortet(403, '{}')
  await expect(api('/me')).rejects.toThrow()
  expect(melden).not.toHaveBeenCalled()
  antwortet(403, '{}', { 'X-Velun-Handy': '1' })
  await expect(api('/me')).rejects.toThrow()
  expect(melden).toHaveBeenCalledTimes(1)
})

test.each(['@boese.example/x', '.boese.example/x', 'https://boese.example/x', '/profile/a'])(
  'the token leaves for our own host alone, whatever path a record holds: %s',
  (weg) => {
    expect(new URL(bildQuelle(weg, 'geheim').uri).host).toBe('velun.example')
  },
)

test('where the back end knows names each change bears one, which a second try may keep', async () => {
  const bisher = antwortet(200, '{}')
  await api('/a', 'POST')
  expect(JSON.stringify(bisher.mock.calls)).not.toContain('Vorgang')
  const anfrage = antwortet(200, '{}', { 'X-Velun-Kennt': 'X-Velun-Geraet,X-Velun-Vorgang' })
  await api('/a')
  await api('/a', 'POST')
  await api('/a', 'POST')
  await api('/a', 'POST', {}, { name: 'nochmals' })
  const rufe = anfrage.mock.calls as unknown as [string, RequestInit][]
  const namen = rufe.map(([, { headers }]) => new Headers(headers).get('X-Velun-Vorgang'))
  expect(namen).toEqual([null, expect.any(String), expect.any(String), 'nochmals'])
  expect(namen[1]).not.toBe(namen[2])
})

const anfragen: Upload[] = []
class Upload {
  upload: { onprogress?: (ereignis: object) => void } = {}
  onload = () => undefined
  onabort = () => undefined
  status = 200
  responseText = '{"ok":true}'
  koepfe: string[] = []
  open = jest.fn()
  abort = () => this.onabort()
  setRequestHeader = (name: string) => this.koepfe.push(name)
  getResponseHeader = () => null
  send = () => anfragen.push(this)
}

test('an upload on a dead line ends and can be tried again; one that moves, however slowly, goes on', async () => {
  global.XMLHttpRequest = Upload as never
  const ende = jest.fn()
  apiForm('/selfie', new FormData()).catch(ende)
  await new Promise(process.nextTick)
  jest.useFakeTimers()
  const anfrage = anfragen.pop()
  for (const loaded of [1, 2, 3]) {
    anfrage?.upload.onprogress?.({ loaded, total: 10 })
    await jest.advanceTimersByTimeAsync(50_000)
  }
  expect(ende).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(ende).toHaveBeenCalledWith(expect.objectContaining({ status: 0 }))
  jest.useRealTimers()
})

test('an upload tells its progress, and the end of it only once stored', async () => {
  global.XMLHttpRequest = Upload as never
  const anteile: number[] = []
  const fertig = apiForm('/datei', new FormData(), 'POST', (anteil) => anteile.push(anteil))
  await new Promise(process.nextTick)
  const anfrage = anfragen.pop()
  anfrage?.upload.onprogress?.({ loaded: 5, total: 10 })
  anfrage?.upload.onprogress?.({ loaded: 5, total: 0 })
  expect(anteile).toEqual([0.5])
  anfrage?.onload()
  expect(await fertig).toEqual({ ok: true })
  expect(anteile).toEqual([0.5, 1])
  expect(anfrage?.koepfe).not.toContain('Content-Type')
})
