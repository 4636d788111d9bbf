import { HonoRequest } from 'hono/request'
import { app } from '../app/app'
import { anmelden } from '../auth/sitzungen'
import { finden } from '../finden'
import { gefundenIn, leute } from './leute'

type Leute = Awaited<ReturnType<typeof leute>>
export type Geschehen = (leute: Leute) => Promise<unknown>

/** A call, by the places of what somebody has kept: these are the same each time, the ids themselves are not. */
interface Anruf {
  method: string
  /** A route, or nothing where it is an address as it was handed out. */
  path?: string
  im: readonly number[]
  feld?: number
}

/** What the clock makes due is done once, and not for each of thousands of calls. */
const UMSTAENDE = { nebenher: true, incoming: { socket: { remoteAddress: '127.0.0.1' } } }

/** Stands in every field that a route reads, of its query and its body. */
let wert: string | undefined
let gelesen = false

function jedesFeld(): string | undefined {
  gelesen = true
  return wert
}

/** Before the calls: whatever field a route asks for is there. */
export function felderFuellen(): void {
  const { parse } = JSON
  const felder = new Proxy({}, { get: jedesFeld, ownKeys: () => [] })
  jest
    .spyOn(JSON, 'parse')
    .mockImplementation((text: string, wie) => (text === '"jedes"' ? felder : parse(text, wie as never)))
  const query: (this: HonoRequest, name: string) => unknown = HonoRequest.prototype.query
  jest.spyOn(HonoRequest.prototype, 'query').mockImplementation(function (this: HonoRequest, name = '') {
    if (wert === undefined) return query.call(this, name) as never
    // Nothing could make a smaller picture of what stands for one here.
    return (name === 'kreis' ? undefined : name === 'offen' ? '1' : jedesFeld()) as never
  })
}

/** Names and ids of Lea's, and addresses that work without a token. */
async function behalten({ zustand, als }: Leute, wer: string) {
  const ruf = als(wer)
  const { medien, dokumente } = zustand.media
  const { stories } = zustand.stories
  const { videos } = zustand.kurzvideos
  const adressen: string[] = []
  const merken = async (method: string, weg: string) =>
    adressen.push((await ruf(method, weg)).daten.url ?? '/nirgends')
  for (const id of Object.keys(stories)) await merken('GET', `/stories/${id}/link`)
  for (const id of Object.keys(videos)) await merken('GET', `/kurzvideos/${id}/link`)
  for (const id of Object.keys(medien)) {
    await ruf('POST', `/me/chatmedien/${id}/aufdecken`)
    await merken('GET', `/me/chatmedien/${id}/link`)
  }
  for (const id of Object.keys(dokumente)) await merken('POST', `/me/chat-dokumente/${id}/link`)
  await merken('POST', '/me/erlebnis-kalender-abo')
  for (const weg of [`/me/chats/lea-${wer}`, '/me/raumchats/k_77']) {
    for (const { beilage } of (await ruf('GET', weg)).daten.nachrichten ?? [])
      if (beilage?.karte) adressen.push(beilage.karte)
  }
  const namen = [
    ...['lea', `lea-${wer}`, 'k_77', '77', `d:lea-${wer}`, '88'],
    ...['leas_profilfoto_1', 'LEA24', 'lea_in_wil', 'leas'],
  ]
  const tabellen = [
    ...[zustand.calls.laufend, zustand.calls.gruppenanrufe, medien, dokumente, stories, videos],
    ...[zustand.chats.umfragen, zustand.map.live, zustand.map.orte],
    ...[zustand.planen.anlaesse, zustand.planen.umfragen],
    ...[zustand.experiences.erlebnisse, zustand.album.fotos],
  ]
  const ids = [
    ...['k_88', 'wandern', `mia-${wer}`, ...tabellen.flatMap((tabelle) => Object.keys(tabelle))],
    ...Object.values(zustand.chats.chats).flatMap(({ leute, nachrichten: [erste] }) =>
      erste && ['lea', wer].every((einer) => leute.includes(einer)) ? String(erste.id) : [],
    ),
  ]
  return { adressen, namen, werte: [...namen, ...ids] }
}

/** How somebody looks at it all with what they have kept from before this happened; Lea has gone on talking since. */
async function blick(wer: string, geschehen?: Geschehen) {
  const alle = await leute()
  const { zustand, lager } = alle
  const { adressen, namen, werte } = await behalten(alle, wer)
  await geschehen?.(alle)
  await alle.weiterreden()
  const { token } = anmelden(zustand, finden(zustand.mitglieder, wer))
  // In a browser, which has no lock of its own, and shows the website's pages too.
  const headers = {
    ...{ Authorization: `Bearer ${token}`, Cookie: `velun_web=${token}` },
    'Sec-Fetch-Site': 'same-origin',
  }
  const alles = app(lager)
  let dateien: string[] = []
  lager.dateien.lesen = (name) => {
    dateien.push(name)
    return Buffer.from('Bild')
  }
  lager.dateien.oeffnen = async (name) => {
    dateien.push(name)
    return new Blob(['Bild'])
  }

  /** The answer, and what it shows. */
  async function rufen(anruf: Anruf) {
    const { method, path, im, feld } = anruf
    const [vorn = '', ...rest] = path?.split(/:\w+(?:\{[^}]+\})?/) ?? [adressen[im[0] ?? -1]]
    const drin = rest.map((teil, i) => encodeURIComponent(werte[im[i] ?? -1] ?? '') + teil).join('')
    zustand.betrieb.gebremst = {}
    dateien = []
    gelesen = false
    if (path) wert = werte[feld ?? im.at(-1) ?? -1] ?? ''
    const bisher = Object.keys(zustand.mitteilungen).length
    const body = method === 'GET' ? undefined : '"jedes"'
    const antwort = await alles.request(vorn + drin, { method, headers, body }, UMSTAENDE)
    const text = await antwort.text()
    wert = undefined
    const neue = Object.values(zustand.mitteilungen).slice(bisher)
    const gehoert = neue.some(({ an, wer: von }) => an === 'lea' && von === wer)
    // What they put into a field comes back to them.
    const gezeigt = gefundenIn(text).filter((eines) => !werte.includes(eines))
    const was = [...gezeigt, ...gefundenIn(dateien.join(' ')), ...(gehoert ? ['leas_glocke'] : [])]
    const mit = feld === undefined ? '' : ` (${werte[feld]})`
    const funde = was.map((eines) => `${eines}: ${method} ${vorn}${drin}${mit}`)
    return { anruf, status: antwort.status, text, funde, gelesen }
  }

  /** They may have signed out, left the group or deleted their account. What is due by now happens too. */
  const nochDa = async () => (await alles.request('/me/raumchats/k_77', { headers })).status === 200
  return { adressen, namen, werte, rufen, nochDa, routen: alles.routes }
}

type Antwort = Awaited<ReturnType<Awaited<ReturnType<typeof blick>>['rufen']>>

/** Calls every route with all that somebody has kept, in each place of its path and each field. */
async function alleAntworten(
  wer: string,
  welche: RegExp,
  jede: (antwort: Antwort) => void,
  geschehen?: Geschehen,
): Promise<void> {
  let einer = await blick(wer, geschehen)
  for (const i of einer.adressen.keys()) jede(await einer.rufen({ method: 'GET', im: [i] }))
  // What changes something comes last: it may lock them out of what they have not looked at yet.
  const geordnet = einer.routen.toSorted((a, b) => Number(a.method !== 'GET') - Number(b.method !== 'GET'))
  const routen = new Map(geordnet.map((eine) => [`${eine.method} ${eine.path}`, eine]))
  for (const [route, { method, path }] of routen) {
    if (!welche.test(route) || path.startsWith('/dev')) continue
    const { namen, werte, rufen } = einer
    const stellen = path.split(':').length - 1
    for (const i of (stellen > 1 ? namen : stellen ? werte : ['']).keys()) {
      for (const j of stellen > 1 ? werte.keys() : [0]) {
        const anruf = { method, path, im: [i, j].slice(0, stellen) }
        const antwort = await rufen(anruf)
        jede(antwort)
        if (!antwort.gelesen || (stellen && (method === 'GET' || antwort.status === 404))) continue
        for (const feld of werte.keys()) jede(await rufen({ ...anruf, feld }))
      }
    }
    if (method !== 'GET' && !(await einer.nochDa())) einer = await blick(wer, geschehen)
  }
}

/** What somebody finds of others once this has happened, whatever they call. */
export async function allesVersuchen(wer: string, geschehen: Geschehen): Promise<string[]> {
  const funde = new Set<string>()
  const jede = (antwort: Antwort) => {
    for (const fund of antwort.funde) funde.add(fund)
  }
  await alleAntworten(wer, /^(GET|POST|PUT|PATCH|DELETE) /, jede, geschehen)
  return [...funde]
}

/** Those that read, by whatever method. */
const LESEND = /^GET |kontakte\/finden/

const bekanntes = new Map<string, ReturnType<typeof aufmachen>>()

/** What opens to somebody while nothing stands between them and Lea. */
export function offenes(wer: string): ReturnType<typeof aufmachen> {
  const schon = bekanntes.get(wer) ?? aufmachen(wer)
  bekanntes.set(wer, schon)
  return schon
}

async function aufmachen(wer: string) {
  const rufe = new Map<string, Anruf>()
  const funde: string[] = []
  await alleAntworten(wer, LESEND, ({ anruf, status, text, funde: neue }) => {
    // Of calls that answer alike one is enough.
    if (status < 400) rufe.set(`${anruf.path} ${text}`, anruf)
    funde.push(...neue)
  })
  return { rufe: [...rufe.values()], funde }
}

/** What they find by the same calls once this has happened. */
export async function findetNach(wer: string, geschehen: Geschehen): Promise<string[]> {
  const { rufe } = await offenes(wer)
  const { rufen } = await blick(wer, geschehen)
  if ((await rufen({ method: 'GET', path: '/me', im: [] })).status !== 200) throw new Error('Is signed out.')
  const funde: string[] = []
  for (const ruf of rufe) funde.push(...(await rufen(ruf)).funde)
  return funde
}
