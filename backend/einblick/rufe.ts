import { type Anruf, blick, type Geschehen } from './blick'

/**
 * Every call there is, with all that Noah has kept in each place of its path and each field, as far as the back end knows
 * what it is called with; and all that name Lea, whatever she is to him. He shares everything with her.
 */
async function alleRufe(): Promise<Anruf[]> {
  const { adressen, namen, werte, rufen, routen } = await blick('noah')
  const rufe = new Map<string, Anruf>(adressen.map((adresse, i) => [adresse, { method: 'GET', im: [i] }]))
  for (const { method, path } of new Map(routen.map((eine) => [eine.method + eine.path, eine])).values()) {
    if (method === 'ALL' || path.startsWith('/dev')) continue
    const liest = method === 'GET' || path.endsWith('/finden')

    /** `sonst` is how it answers to what it does not know. */
    const versuchen = async (im: number[], sonst: string, feld?: number) => {
      const anruf = { method, path, im, feld }
      const antwort = await rufen(anruf)
      const ihrer = IHRE.includes(feld ?? im.at(-1) ?? 0)
      // Of calls that read and answer alike one is enough.
      const gleiche = liest && !ihrer ? '' : [im, feld && ihrer ? feld : '']
      if (antwort.wie !== sonst || ihrer) rufe.set([method, path, gleiche, antwort.wie].join(' '), anruf)
      return antwort
    }

    let unbekannt = ''
    for (const im of stellen(path, namen.length, werte.length)) {
      const { felder, status, wie } = await versuchen(im, unbekannt)
      if (!im.at(-1)) unbekannt = wie
      if (!felder.length || (im.length && (liest || status < 400 || wie === unbekannt))) continue
      // Who reads words knows people by their names.
      for (const feld of (felder.join() === 'text' ? namen : werte).keys()) {
        if ((await versuchen(im, wie, feld)).status < 400 && im.length) break
      }
    }
  }
  return [...rufe.values()]
}

/** The places of what names her to somebody. */
const IHRE = [1, 2, 3, 4]

/** What may stand in a path: names in the first of two places, anything in the last; the unknown comes first. */
function stellen(path: string, namen: number, werte: number): number[][] {
  const alle = [...Array(werte).keys()]
  const anzahl = path.split(':').length - 1
  if (anzahl < 2) return anzahl ? alle.map((j) => [j]) : [[]]
  return alle.slice(0, namen).flatMap((i) => alle.map((j) => [i, j]))
}

/** Makes these calls as somebody, once this has happened; answers which of them mean something to them. */
async function versuchen(wer: string, rufe: readonly Anruf[], geschehen?: Geschehen) {
  const { rufen, hoeren } = await blick(wer, geschehen)
  if ((await rufen({ method: 'GET', path: '/me', im: [] })).status !== 200) throw new Error('Is signed out.')
  const funde: string[] = []
  const bekannte: Anruf[] = []
  // Of each route the first names what nobody knows.
  const unbekannt = new Map<string, string>()
  for (const ruf of rufe) {
    const antwort = await rufen(ruf)
    const route = `${ruf.method} ${ruf.path}`
    const sagtEtwas = ![400, 404].includes(antwort.status) && antwort.wie !== unbekannt.get(route)
    if (sagtEtwas) bekannte.push(ruf)
    if (!unbekannt.has(route)) unbekannt.set(route, antwort.wie)
    funde.push(...antwort.funde)
  }
  return { funde, bekannte, hoeren }
}

const alle = einmal(alleRufe)

/** What somebody finds and can do while nothing stands between them and Lea. */
export const vorher = einmal(async (wer: string) => versuchen(wer, await alle('')))

/** What is left of it once this has happened, and who hears of it. */
export const nachdem = async (wer: string, geschehen: Geschehen) =>
  versuchen(wer, (await vorher(wer)).bekannte, geschehen)

/** It takes long, and comes out the same each time. */
function einmal<T>(tun: (wer: string) => Promise<T>): (wer: string) => Promise<T> {
  const schon = new Map<string, Promise<T>>()
  return (wer) => {
    const eines = schon.get(wer) ?? tun(wer)
    schon.set(wer, eines)
    return eines
  }
}
