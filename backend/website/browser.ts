import { app } from '../app/app'
import { probe } from '../probe'

const HIER = 'http://localhost'

/** For tests: a browser that keeps its cookies, and the back end with the demo data or without. */
export function browser({ demo = true, sprache = 'de' } = {}) {
  const alles = probe({ demo })
  const server = app(alles.lager)
  const kekse = new Map<string, string>()
  async function rufen(weg: string, werte?: Record<string, string>) {
    const body = werte && new URLSearchParams(werte)
    const Cookie = [...kekse].map((keks) => keks.join('=')).join('; ')
    const antwort = await server.request(weg.startsWith('http') ? weg : HIER + weg, {
      method: body ? 'POST' : 'GET',
      headers: { Cookie, 'Accept-Language': sprache, ...(body && { Origin: HIER }) },
      body,
    })
    for (const keks of antwort.headers.getSetCookie()) {
      const [name = '', wert = ''] = keks.split(';')[0]?.split('=') ?? []
      kekse.set(name, wert)
    }
    return { status: antwort.status, nach: antwort.headers.get('Location') ?? '', text: await antwort.text() }
  }
  return { ...alles, rufen, kekse }
}
