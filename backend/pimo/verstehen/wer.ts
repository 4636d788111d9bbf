import { sprache } from '../../texte'
import { istDevanagari, klang } from './klang'
import { NAME, sinnVon } from './sinn'
import { wissen } from './sprachwissen'
import { istGross, liste, neben, ohneGross, schlicht, treffer, type Wort, woerter } from './woerter'

interface Genannte {
  /** For each name in the text, the friends who bear it. */
  freunde: string[][]
  /** Names after "with" that none of them bears. */
  fremde: string[]
  /** What is left to say what, when, where and for how many, with a mark for each name. */
  rest: string
}

const KYRILLISCH: Readonly<Record<string, string>> = Object.fromEntries(
  'а:a б:b в:v г:g д:d е:e ё:e ж:zh з:z и:i к:k л:l м:m н:n о:o п:p р:r с:s т:t у:u ф:f х:h ц:ts ч:ch ш:sh щ:sh ъ: ы:y ь: э:e ю:yu я:ya'
    .split(' ')
    .map((paar) => paar.split(':')),
)

/** Names are kept in Latin letters, whatever one writes in. */
const lateinisch = (wort: string): string =>
  wort.replace(/[а-яё]/g, (zeichen) => KYRILLISCH[zeichen] ?? zeichen).replaceAll('ł', 'l')

/** Cyrillic writes "Luca" and "Noah" as they sound. */
const lautschrift = (name: string): string =>
  lateinisch(name)
    .replace(/c(?!h)/g, 'k')
    .replace(/h$/, '')

/** Whether a word is this name, perhaps in another case: "Leą" and "Леей" are "Lea". */
function heisst(wort: string, name: string, endungen: readonly string[]): boolean {
  if (istDevanagari(wort) !== istDevanagari(name)) return klang(wort) === klang(name)
  const kyrillisch = /[а-яё]/.test(wort)
  const [eines, anderes] = [lateinisch(wort), kyrillisch ? lautschrift(name) : lateinisch(name)]
  if (eines === anderes) return true
  let gleich = 0
  while (gleich < anderes.length && eines[gleich] === anderes[gleich]) gleich++
  const fehlt = anderes.length - gleich
  const rest = eines.slice(gleich)
  // A name loses its end only to one with a vowel: "Les" is not Lea.
  const moeglich = fehlt === 0 || (gleich > 1 && fehlt < 3 && /[aeiouy]/.test(rest))
  return moeglich && endungen.some((endung) => rest === lateinisch(endung))
}

/** Those whose name a word may be. */
const traeger = (wort: Wort, namen: ReadonlyMap<string, string>, endungen: readonly string[]) =>
  [...namen].filter(([, name]) => heisst(wort.gleich, schlicht(name).split(' ')[0] ?? '', endungen))

const endungen = () => liste(wissen().endungen)

/** Names that are words as well, and mean somebody only beside a "with" or with a capital. */
const AUCH_WORTE =
  'max, will, mark, may, mai, april, june, rose, art, grace, joy, ernst, frank, wolf, bill, pat, dan, jan, sam, luna, sole, sol, mar, viola, alba, stella, linda, bella, gioia, nur, can, deniz, su'.split(
    ', ',
  )

/** My mother, your boss: somebody who has no name here. */
const istAngehoerig = (wort?: Wort): boolean => wort !== undefined && /^ v\d/.test(sinnVon(wort.wort))

/** Whether a word of a text is somebody to come along: by their name, or as whoever stands after a "with". */
export function istJemand(text: string, namen: ReadonlyMap<string, string>): (wort: Wort) => boolean {
  const begleiter = neben(woerter(text), wissen().mit).map(([erster]) => erster?.ab)
  const enden = endungen()
  // "Mit dem Luca": an article is nobody.
  const istName = ({ wort }: Wort) => istGross(wort) || ohneGross(wort)
  return (wort) => (begleiter.includes(wort.ab) && istName(wort)) || traeger(wort, namen, enden).length > 0
}

/** The friends that a text names, and who else is to come along. */
export function genannteIn(text: string, namen: ReadonlyMap<string, string>): Genannte {
  const enden = endungen()
  const alle = woerter(text)
  const begleiter = neben(alle, wissen().mit).flatMap(aufzaehlung)
  const freunde = new Map<string, string[]>()
  const erkannt = new Set<Wort>()
  const keinName = liste(wissen().keinName ?? '')
  for (const [i, wort] of alle.entries()) {
    // "Con mia madre" is not with Mia, nor is "la mia bici" hers.
    const eigen = istAngehoerig(alle[i + 1]) || keinName.includes(alle[i - 1]?.gleich ?? '')
    const auchWort = AUCH_WORTE.includes(wort.gleich) && !begleiter.includes(wort)
    if (!istGross(wort.wort) && !ohneGross(wort.wort) && (eigen || auchWort)) continue
    const passende = traeger(wort, namen, enden)
    if (!passende.length) continue
    erkannt.add(wort)
    const [genau, ungefaehr] = [passende.filter(([, name]) => istGanzGenannt(name, alle)), passende]
    freunde.set(
      wort.gleich,
      (genau.length ? genau : ungefaehr).map(([wer]) => wer),
    )
  }
  const fremde = begleiter.filter(
    (wort) =>
      !erkannt.has(wort) &&
      !istAngehoerig(wort) &&
      /\p{L}/u.test(wort.wort) &&
      (istGross(wort.wort) || ohneGross(wort.wort)) &&
      !treffer(wort.gleich, wissen().leute),
  )
  const rest = [...erkannt, ...fremde]
    .toSorted((a, b) => b.ab - a.ab)
    .reduce((bisher, { wort, ab }) => bisher.slice(0, ab) + NAME + bisher.slice(ab + wort.length), text)
  return {
    freunde: [...freunde.values()],
    fremde: fremde.map(({ wort }) => wort),
    rest,
  }
}

/** "Anna Keller" is meant alone where two are called Anna. */
const istGanzGenannt = (name: string, alle: readonly Wort[]): boolean =>
  name.includes(' ') && ` ${alle.map(({ gleich }) => gleich).join(' ')} `.includes(` ${schlicht(name)} `)

/** The first of these words, and those that a comma or an "and" joins to it. */
function aufzaehlung(worte: readonly Wort[]): Wort[] {
  const [erstes, naechstes, ...rest] = worte
  if (!erstes) return []
  const und = new Intl.ListFormat(sprache()).format(['1', '2']).replace(/[12]/g, '').trim()
  const weiter = naechstes && (naechstes.wort === ',' || naechstes.gleich === schlicht(und))
  return [erstes, ...(weiter ? aufzaehlung(rest) : [])]
}
