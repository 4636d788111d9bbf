import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Ort } from '../../../src/profile/typen'
import { falten } from '../../../src/shell/schreibweise/falten'
import { bremsen } from '../../bremsen'
import { angemeldet, modul } from '../../umgebung'

interface Platz {
  /** In the languages of those who go there. */
  namen: readonly string[]
  land: string
  kanton?: string
  lat: number
  lon: number
}

/** Every place of Switzerland and those around it, the towns of its neighbours, cities elsewhere: the largest first. */
// From the GeoNames database (CC BY 4.0).
export const PLAETZE: readonly Platz[] = readFileSync(join(__dirname, 'orte.tsv'), 'utf8')
  .trim()
  .split('\n')
  .map((zeile) => {
    const [namen = '', wo = '', lat, lon] = zeile.split('\t')
    const [land = '', kanton] = wo.split(' ')
    return { namen: namen.split('|'), land, kanton, lat: Number(lat), lon: Number(lon) }
  })

/** Without what people leave out as they type: "st gallen". */
const schlicht = (text: string): string =>
  falten(text)
    .replace(/[^\p{L}\p{M}\d]+/gu, ' ')
    .trim()

const GESUCHT = PLAETZE.flatMap((platz) =>
  platz.namen.map((name) => ({ platz, name, worte: schlicht(name) })),
)

const NAMEN = new Set(GESUCHT.map(({ name }) => name))

/** Others read it: it must be no more than the name of a place. */
export const istOrtsname = (name: string): boolean => NAMEN.has(name)

/** The country of a point, by the nearest place. */
export function landBei({ lat, lon }: Pick<Ort, 'lat' | 'lon'>): string | undefined {
  const schmal = Math.cos((lat * Math.PI) / 180)
  const fern = (platz: Platz) => Math.hypot(platz.lat - lat, (platz.lon - lon) * schmal)
  let naechster = PLAETZE[0]
  for (const platz of PLAETZE) if (naechster && fern(platz) < fern(naechster)) naechster = platz
  return naechster?.land
}

const HOECHSTENS = 8

/** The places that bear such a name, as the member writes it: whole names first, then those nearer home. */
export function orteSuchen(frage: string, daheim: string, sprache: string): Ort[] {
  const worte = schlicht(frage)
  if (!worte) return []
  const laender = new Intl.DisplayNames(sprache, { type: 'region' })
  const rang = ({ platz, worte: name }: (typeof GESUCHT)[number]) =>
    (name === worte ? 0 : name.startsWith(worte) ? 2 : 4) + Number(platz.land !== daheim)
  const treffer = GESUCHT.filter(({ worte: name }) => ` ${name}`.includes(` ${worte}`)).sort(
    (a, b) => rang(a) - rang(b),
  )
  // "Biel" and "Bienne" are one place.
  return [...new Map(treffer.toReversed().map((einer) => [einer.platz, einer])).values()]
    .sort((a, b) => treffer.indexOf(a) - treffer.indexOf(b))
    .slice(0, HOECHSTENS)
    .map(({ name, platz: { land, kanton, lat, lon } }) => ({
      name,
      anzeige: [kanton ? `${name} ${kanton}` : name, laender.of(land)].join(', '),
      lat,
      lon,
    }))
}

export const orte = modul()

orte.get('/orte', angemeldet, (c) => {
  bremsen(c, 'orte', 600)
  const { country, language } = c.get('ich').konto
  return c.json(orteSuchen((c.req.query('q') ?? '').slice(0, 80), country, language))
})

/** The largest place named in these words, at home rather than abroad: "Luzern Bahnhof" lies in Lucerne. */
export function ortIn(worte: string, daheim: string): Pick<Ort, 'lat' | 'lon'> | undefined {
  const rein = ` ${schlicht(worte)} `
  const genannt = GESUCHT.filter(({ worte: name }) => name.length > 2 && rein.includes(` ${name} `))
  return (genannt.find(({ platz }) => platz.land === daheim) ?? genannt[0])?.platz
}
