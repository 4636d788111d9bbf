import { app } from '../app/app'
import { anmelden } from '../auth/sitzungen'
import { faelligesTun } from '../faellig'
import { finden } from '../finden'
import { fuellen, geleert } from './felder'
import { leute } from './leute'
import { spuren } from './spuren'
import { gefundenIn } from './worte'

type Leute = Awaited<ReturnType<typeof leute>>
export type Geschehen = (leute: Leute) => Promise<unknown>

/** A call, by the places of what somebody has kept: these are the same each time, the ids themselves are not. */
export interface Anruf {
  method: string
  /** A route, or nothing where it is an address as it was handed out. */
  path?: string
  im: readonly number[]
  feld?: number
}

/** What the clock makes due is done once, and not for each of thousands of calls. */
const UMSTAENDE = { nebenher: true, incoming: { socket: { remoteAddress: '127.0.0.1' } } }

/** Names and ids of Lea's, the first one unknown, and addresses that work without a token. */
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
    ...[
      'nirgends',
      'lea',
      `lea-${wer}`,
      `anf_lea-${wer}`,
      `angebot-${wer}`,
      'k_77',
      '77',
      `d:lea-${wer}`,
      '88',
      '99',
    ],
    ...['leas_profilfoto_1', 'LEA24', 'LEAPRO', 'lea_in_wil', 'leas'],
  ]
  const tabellen = [
    ...[zustand.calls.laufend, zustand.calls.gruppenanrufe, zustand.calls.plaene],
    ...[medien, dokumente, stories, videos],
    ...[zustand.chats.umfragen, zustand.map.live, zustand.map.orte],
    ...[zustand.planen.anlaesse, zustand.planen.umfragen, zustand.paar.paare, zustand.partner.buchungen],
    ...[zustand.experiences.erlebnisse, zustand.album.fotos],
  ]
  const ids = [
    ...['k_88', 'wandern', `mia-${wer}`, ...tabellen.flatMap((tabelle) => Object.keys(tabelle))],
    ...Object.values(zustand.chats.chats).map(({ leute, nachrichten: [erste] }) =>
      erste && ['lea', wer].every((einer) => leute.includes(einer)) ? String(erste.id) : 'nirgends',
    ),
  ]
  return { adressen, namen, werte: [...namen, ...ids] }
}

/** Lets this happen, and what follows from it by itself; answers who hears of it, and by which news. */
async function geschehenLassen(alle: Leute, geschehen?: Geschehen): Promise<Record<string, string[]>> {
  const { zustand, lager } = alle
  const { mitteilungen, push } = zustand
  const faelliges = () => {
    // What one subsystem does may concern another.
    for (let mal = 0; mal < 3; mal++) faelligesTun(lager)
  }
  faelliges()
  const vorher = new Set([...Object.keys(mitteilungen), ...Object.keys(push.glocke)])
  await geschehen?.(alle)
  faelliges()
  const hoeren: Record<string, string[]> = {}
  const neu = (id: string, an: string, art: string) => {
    if (!vorher.has(id)) hoeren[an] = [...new Set([...(hoeren[an] ?? []), art])].sort()
  }
  for (const [id, { an, daten }] of Object.entries(mitteilungen)) neu(id, an, daten.art)
  for (const [id, { an, art }] of Object.entries(push.glocke)) neu(id, an, art)
  return hoeren
}

/** How somebody looks at it all with what they have kept from before this happened; Lea has gone on talking since. */
export async function blick(wer: string, geschehen?: Geschehen) {
  const alle = await leute()
  const { zustand, lager } = alle
  const { adressen, namen, werte } = await behalten(alle, wer)
  const hoeren = await geschehenLassen(alle, geschehen)
  await alle.weiterreden()
  const { token } = anmelden(zustand, finden(zustand.mitglieder, wer), 'beweis')
  // In a browser, which has no lock of its own, and shows the website's pages too.
  const headers = {
    ...{ Authorization: `Bearer ${token}`, Cookie: `velun_web=${token}` },
    'Sec-Fetch-Site': 'same-origin',
  }
  const alles = app({ ...lager, beginnen: () => () => undefined })
  let dateien: string[] = []
  lager.dateien.lesen = (name) => {
    dateien.push(name)
    return Buffer.from('Bild')
  }
  lager.dateien.oeffnen = async (name) => {
    dateien.push(name)
    return new Blob(['Bild'])
  }
  const zuruecknehmen = spuren(zustand, ['lea', 'mia'])

  /** The answer, and what of others it shows or changes. Each call finds everything as it was before the first. */
  async function rufen({ method, path, im, feld }: Anruf) {
    const [vorn = '', ...rest] = path?.split(/:\w+(?:\{[^}]+\})?/) ?? [adressen[im[0] ?? -1]]
    const drin = rest.map((teil, i) => encodeURIComponent(werte[im[i] ?? -1] ?? '') + teil).join('')
    dateien = []
    if (path) fuellen(path, werte[feld ?? im.at(-1) ?? -1] ?? '')
    const body = method === 'GET' ? undefined : '"jedes"'
    const antwort = await alles.request(vorn + drin, { method, headers, body }, UMSTAENDE)
    const text = await antwort.text()
    const felder = geleert()
    const geaendert = zuruecknehmen()
    // What they put into a field comes back to them.
    const gezeigt = gefundenIn(text).filter((eines) => !werte.includes(eines))
    // Whoever looks at something has seen it.
    const was = [...gezeigt, ...gefundenIn(dateien.join(' ')), ...(method === 'GET' ? [] : geaendert)]
    const mit = feld === undefined ? '' : ` (${werte[feld]})`
    const funde = was.map((eines) => `${eines}: ${method} ${vorn}${drin}${mit}`)
    // Ids, times and numbers differ each time.
    const wie = `${antwort.status} ${text.replace(/[\w-]{12,}|\d+/g, '')} ${was}`
    return { status: antwort.status, funde, felder, wie }
  }
  return { adressen, namen, werte, rufen, hoeren, routen: alles.routes }
}
