import { ortIn } from '../../profile/ort/orte'
import { inGemeinterSprache, istKlein } from '../verstehen/gemeinteSprache'
import { sinnVon } from '../verstehen/sinn'
import { wissen } from '../verstehen/sprachwissen'
import { ohneVerneintes } from '../verstehen/verneint'
import { vertippt } from '../verstehen/vertippt'
import { istTag, type Jetzt, wannIn } from '../verstehen/wann'
import { genannteIn, istJemand } from '../verstehen/wer'
import { wievieleIn } from '../verstehen/wieviele'
import {
  gefunden,
  istGross,
  liste,
  neben,
  ohneGross,
  schlicht,
  stehtIn,
  treffer,
  type Wort,
  woerter,
} from '../verstehen/woerter'
import { gross } from '../worte'
import { ARTEN, type Artname } from './arten'
import type { Vorhaben } from './typen'

interface Gesagt extends Vorhaben {
  /** Friends who are named, and don't come. */
  ohne: string[]
  /** It takes the place of what was said before. */
  stattdessen: boolean
  /** Without a thing to do: it says when, with whom or for how many ("dazu"), or not even that, like a "yes". */
  nur?: 'dazu' | 'nichts'
}

/** What one sentence says of a plan. `meist` is the hour of what was planned before. */
export const verstanden = (
  text: string,
  jetzt: Jetzt,
  namen: ReadonlyMap<string, string>,
  land: string,
  meist?: string,
): Gesagt =>
  inGemeinterSprache(text, () => {
    const jemand = istJemand(text, namen)
    const gewollt = ohneVerneintes(text, (wort) => istTag(wort) || jemand(wort))
    // Barbara is no bar, and May no month.
    const { freunde, fremde, rest } = genannteIn(gewollt, namen)
    // "No cinema, rather a pizza"; but who can't wait for dinner wants it.
    const gewolltes = artIn(ohneVerneintes(rest, istArt))
    const { art, titel, ohneBetrieb } = gewolltes.art ? gewolltes : artIn(rest)
    const { personen, angehoerige, rest: sinn } = wievieleIn(sinnVon(rest))
    const dabei = freunde.flat()
    const wann = wannIn(sinn, jetzt, art ? ARTEN[art].uhr : meist)
    const ohne = genannteIn(text, namen).freunde.flatMap((alle) => alle.filter((wer) => !dabei.includes(wer)))
    const etwas = wann.tag || wann.uhr || personen || angehoerige || [...freunde, ...fremde, ...ohne].length
    const worte = woerter(text)
    const alleNamen = [...namen.values()].flatMap((name) => schlicht(name).split(' '))
    const beiwerk =
      worte.length > 0 &&
      worte.every((wort) => jemand(wort) || istBeiwerk(wort) || alleNamen.includes(wort.gleich))
    return {
      ...{ art, titel, ohneBetrieb, personen, freunde, fremde, angehoerige, ohne },
      ...wann,
      wo: ortGenannt(rest, land),
      nur: art || !beiwerk ? undefined : etwas ? 'dazu' : 'nichts',
      stattdessen: stehtIn(text, wissen().stattdessen),
    }
  })

/** Whether a word names no thing to do: it says when or how many, or nothing by itself. */
const istBeiwerk = ({ wort, gleich }: Wort): boolean => !sinnVon(wort).includes('_') || istKlein(gleich)

const istArt = ({ gleich }: Wort): boolean =>
  Object.values(wissen().arten).some((worte) => treffer(gleich, worte) > 0)

/** The kind whose search word says it best, and how the member has put it. */
function artIn(text: string): Pick<Vorhaben, 'art' | 'titel' | 'ohneBetrieb'> {
  const { arten, draussen, tisch } = wissen()
  const [beste] = (Object.keys(ARTEN) as Artname[])
    .map((art) => ({ art, laenge: treffer(text, arten[art]) }))
    .sort((a, b) => b.laenge - a.laenge)
  // Whoever wants a table wants to eat.
  if (!beste?.laenge) return treffer(text, tisch) ? { art: 'essen' } : {}
  const suchwort = gefunden(text, arten[beste.art]).sort((a, b) => b.length - a.length)[0] ?? ''
  const worte = woerter(text)
  const laenge = suchwort.trim().split(' ').length
  const ab = worte.findIndex((_, i) => {
    const hier = worte.slice(i, i + laenge).map(({ gleich }) => gleich)
    return `${hier.join(' ')} `.startsWith(suchwort)
  })
  const getippt = worte
    .slice(ab, ab + laenge)
    .map(({ wort }) => wort)
    .join(' ')
  const gemeint = arten[beste.art].split(',').find((wort) => vertippt(schlicht(getippt), schlicht(wort)))
  return {
    art: beste.art,
    // Friends read it.
    titel: gross(gemeint?.replace('.', '').trim() ?? getippt),
    ohneBetrieb: liste(draussen).some((wort) => suchwort.startsWith(wort)),
  }
}

/** Only what stands beside an "in": many a word is a village too. */
function ortGenannt(text: string, land: string): Vorhaben['wo'] {
  const stellen = neben(woerter(text), wissen().ort)
  for (const [erstes, zweites] of stellen) {
    // Names have a capital, in scripts that know any.
    if (!erstes || (!istGross(erstes.wort) && !ohneGross(erstes.wort))) continue
    const ort = ortIn([erstes.wort, zweites?.wort].join(' '), land)
    if (ort) return { lat: ort.lat, lon: ort.lon }
  }
  return undefined
}
