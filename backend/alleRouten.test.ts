import { app } from './app/app'
import { anmelden } from './auth/sitzungen'
import { finden } from './finden'
import { probe } from './probe'

// Drawing one takes a second here, and some calls answer with one each time.
jest.mock('qrcode', () => ({ ...jest.requireActual('qrcode'), toString: async () => '' }))

/** What no app of ours sends, as text where JSON can't be written otherwise. */
const SELTSAMES = [
  '{"toString":null,"valueOf":1}',
  `${'['.repeat(6000)}${']'.repeat(6000)}`,
  '[[{}]]',
  '[]',
  'null',
  'true',
  '-1.5',
  '1e999',
  '"constructor"',
  '"__proto__"',
  '"../../velun.db"',
  '"\\u0000\\ud800"',
  JSON.stringify('́%'.repeat(5000)),
]

/** With these a call gets past its first questions; the other fields are missing. */
const GUTES = {
  nummer: '+41791111101',
  land: 'CH',
  email: 'lea@velun.example',
  text: 'Hoi',
  emoji: '❤️',
  schluessel: 'd:lea-noah',
  grund: 'betrug',
  user_id: 'noah',
  art: 'sticker',
}

/** Ids of what the state holds, a few of each kind, so that a call finds something; each behind the one it lies in. */
function kennungen(was: unknown, name = '', aussen = '', tiefe = 0): [string, string][] {
  if (typeof was !== 'object' || was === null || tiefe > 5) return []
  const id = 'id' in was ? String(was.id) : tiefe === 3 ? name : ''
  const alle = Object.entries(was)
  const darin = tiefe === 2 || Array.isArray(was) ? alle.slice(0, 3) : alle
  const weitere = darin.flatMap(([einer, teil]) => kennungen(teil, einer, id || aussen, tiefe + 1))
  return id ? [[aussen || id, id], ...weitere] : weitere
}

function leaAnmelden() {
  const { lager, zustand, als } = probe({ demo: true })
  als('lea')
  return {
    zustand,
    alles: app(lager),
    token: anmelden(zustand, finden(zustand.mitglieder, 'lea'), 'beweis').token,
  }
}

test('no call makes the back end fail, whatever it sends', async () => {
  let lea = leaAnmelden()
  const gefallen: string[] = []

  async function rufen(method: string, weg: string, body?: string): Promise<number> {
    Object.assign(lea.zustand.betrieb, { gebremst: {}, langeGebremst: {} })
    const headers = { Authorization: `Bearer ${lea.token}` }
    const { status } = await lea.alles.request(weg, {
      method,
      headers,
      body: method === 'GET' ? undefined : body,
    })
    if (status >= 500) gefallen.push(`${method} ${weg} ${body?.slice(0, 80)}`)
    return status
  }

  /** The names of the fields that a route reads from its body: all that it asks the one it is handed for. */
  async function felder(method: string, weg: string): Promise<string[]> {
    const gelesen = new Set<string>()
    const lauscher = new Proxy({}, { get: (_, name) => void gelesen.add(String(name)) })
    const { parse } = JSON
    const lesen = jest
      .spyOn(JSON, 'parse')
      .mockImplementation((text, ...rest) => (text === '"lauschen"' ? lauscher : parse(text, ...rest)))
    await rufen(method, weg, '"lauschen"')
    lesen.mockRestore()
    return [...gelesen]
  }

  const paare = kennungen(lea.zustand)
  const ids = [...new Set(paare.map(([, id]) => id))]
  async function gefuellt(method: string, path: string): Promise<string> {
    const [vorn = '', ...rest] = path.split(/:\w+(?:\{[^}]+\})?/)
    const setzen = (...werte: string[]) =>
      vorn + rest.map((teil, i) => (werte[i] ?? werte[0]) + teil).join('')
    if (!rest.length) return path
    let bester = setzen('lea')
    for (const werte of rest.length > 1 ? paare : ids.map((id) => [id])) {
      const weg = setzen(...werte)
      const status = await rufen(method, weg, '{}')
      if (status < 300) return weg
      if (status !== 404) bester = weg
    }
    return bester
  }

  const routen = new Map(lea.alles.routes.map(({ method, path }) => [`${method} ${path}`, { method, path }]))
  for (const { method, path } of routen.values()) {
    if (method === 'ALL' || path.startsWith('/dev')) continue
    const weg = await gefuellt(method, path)
    for (const seltsam of ['%00', '__proto__', '..%2f..%2fvelun.db', '9'.repeat(400), '%F0%9F%92%A5']) {
      await rufen(method, path.replace(/:\w+(\{[^}]+\})?/g, seltsam), '{}')
      await rufen(
        method,
        `${weg}?q=${seltsam}&nach=${seltsam}&code=${seltsam}&url=${seltsam}&lang=${seltsam}`,
        '{}',
      )
    }
    if (method === 'GET') continue
    const namen = await felder(method, weg)
    for (const wert of SELTSAMES) {
      await rufen(method, weg, wert)
      for (const name of namen) {
        const uebrige = Object.entries(GUTES).filter(([einer]) => einer !== name)
        const teile = uebrige.map(([einer, gut]) => `"${einer}":${JSON.stringify(gut)}`)
        await rufen(method, weg, `{${[...teile, `"${name}":${wert}`].join()}}`)
      }
    }
    // She may have signed out or deleted her account: all further calls would end there.
    if ((await rufen('GET', '/me')) !== 200) lea = leaAnmelden()
  }
  expect(gefallen).toEqual([])
  // Every route, field and value: some ten thousand calls.
}, 600_000)

test('a form that is broken is refused', async () => {
  const { alles, token, zustand } = leaAnmelden()
  const headers = {
    ...{ Authorization: `Bearer ${token}`, Cookie: `velun_web=${token}`, Origin: 'http://localhost' },
    'Content-Type': 'multipart/form-data',
  }
  const gefallen: string[] = []
  for (const { method, path } of alles.routes) {
    if (['ALL', 'GET'].includes(method) || path.startsWith('/dev')) continue
    Object.assign(zustand.betrieb, { gebremst: {}, langeGebremst: {} })
    const { status } = await alles.request(path, { method, headers, body: 'Hoi' })
    if (status >= 500) gefallen.push(`${method} ${path}`)
  }
  expect(gefallen).toEqual([])
})
