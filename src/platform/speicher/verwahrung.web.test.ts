import { resolveObjectURL } from 'node:buffer'
import { URL } from 'node:url'
import type * as Verwahrung from './verwahrung.web'

jest.mock('../datei/dateiTeil', () => jest.requireActual('../datei/dateiTeil.web'))

const MEMO = { uri: 'blob:memo', name: 'memo.m4a', typ: 'audio/mp4' }

interface Was {
  bytes: ArrayBuffer | Blob
}

/** Private windows in Safari are never done with a Blob; Chromium refuses what is large and none. */
function lager(inhalt: Map<string, unknown>) {
  const fach = {
    put: (was: Was, schluessel: string) => {
      const gross = !('size' in was.bytes) && was.bytes.byteLength > 127 * 1024 * 1024
      if (gross || ('size' in was.bytes && was.bytes.size < 1000)) throw new Error('Refused')
      inhalt.set(schluessel, was)
    },
    delete: (schluessel: string) => inhalt.delete(schluessel),
    get: (schluessel: string) => ({ result: inhalt.get(schluessel) }),
  }
  const vorgang = () => {
    const einer = {
      objectStore: () => fach,
      oncomplete: () => {},
      commit: () => setImmediate(() => einer.oncomplete()),
    }
    return einer
  }
  const anfrage = { result: { transaction: vorgang }, onsuccess: () => {} }
  return {
    open: () => {
      setImmediate(() => anfrage.onsuccess())
      return anfrage
    },
  }
}

function laden(browser: object): typeof Verwahrung {
  Object.assign(globalThis, { URL, BroadcastChannel: undefined, ...browser })
  jest.resetModules()
  return require('./verwahrung.web')
}

const inhaltVon = async (adresse = '') => {
  const datei = resolveObjectURL(adresse)
  return [datei?.type, await datei?.text()]
}

test('a private window keeps a voice message in the same step that removes its draft', async () => {
  const inhalt = new Map<string, unknown>([['entwurf', 'Hoi']])
  const { verwahren, verwahrteDatei } = laden({
    indexedDB: lager(inhalt),
    fetch: async () => new Response('hoi'),
  })
  await verwahren({ memo: MEMO, entwurf: null })
  expect([...inhalt.keys()]).toEqual(['memo'])
  expect(await inhaltVon(await verwahrteDatei('memo'))).toEqual(['audio/mp4', 'hoi'])
  expect(await verwahrteDatei('fehlt')).toBeUndefined()
})

test('a film of a minute is kept, however large', async () => {
  const inhalt = new Map<string, unknown>()
  const film = { arrayBuffer: async () => new ArrayBuffer(128 * 1024 * 1024) }
  jest.doMock('../datei/dateiTeil', () => ({ dateiTeil: async () => film }))
  await laden({ indexedDB: lager(inhalt) }).verwahren({ film: MEMO })
  expect([...inhalt.keys()]).toEqual(['film'])
})

test('with the site’s data barred the app starts, and what is to be done alone is done', async () => {
  const gesperrt = () => {
    throw new DOMException('The operation is insecure.', 'SecurityError')
  }
  const { allein } = laden({
    BroadcastChannel: jest.fn(gesperrt),
    navigator: { locks: { request: async () => gesperrt() } },
  })
  expect(await allein('senden', async () => 'gesendet')).toBe('gesendet')
})
