import { sprache, t } from '../../texte'
import { istDevanagari, klang } from './klang'
import { istGross, liste, neben, ohneGross, schlicht, treffer, type Wort, woerter } from './woerter'

interface Genannte {
  /** For each name in the text, the friends who bear it. */
  freunde: string[][]
  /** Names after "with" that none of them bears. */
  fremde: string[]
  /** How many come along without a name: "with my mother". */
  angehoerige: number
  /** What is left to say what, when and where. */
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

/** Whether a word is this name, perhaps in another case: "Leą" and "Леей" are "Lea". */
function heisst(wort: string, name: string, endungen: readonly string[]): boolean {
  if (istDevanagari(wort) !== istDevanagari(name)) return klang(wort) === klang(name)
  const [eines, anderes] = [lateinisch(wort), lateinisch(name)]
  if (eines === anderes) return true
  let gleich = 0
  while (gleich < anderes.length && eines[gleich] === anderes[gleich]) gleich++
  const fehlt = anderes.length - gleich
  const rest = eines.slice(gleich)
  // A name loses its end only to one with a vowel: "Les" is not Lea.
  const moeglich = fehlt === 0 || (gleich > 1 && fehlt < 3 && /[aeiouy]/.test(rest))
  return moeglich && endungen.some((endung) => rest === lateinisch(endung))
}

export const mitWem = () => t('verstehen.mit', 'mit *')

/** Who may come along without a name. */
export const gruppen = () =>
  t('verstehen.leute', 'freund, kolleg, famil, kind, leute, jemand, allen, hund, mir, dir, uns')

const einer = () =>
  liste(
    t(
      'verstehen.einer',
      'mutter, mami, mama, mam, vater, papi, papa, paps, schwester, bruder, tochter, sohn, oma, opa, grossmutter, grossvater, grosi, grossmami, grosspapi, tante, onkel, götti, gotte, gotti, cousin, cousine, mann, maa, frau, freund, fründ, freundin, fründin, partner, partnerin, kollege, kollegen, kollegin, nachbar, nachbarn, nachbarin, chef, chefin, mitbewohner, mitbewohnerin',
    ),
  )

const mehrere = () =>
  liste(
    t(
      'verstehen.mehrere',
      'eltern, grosseltern, schwiegereltern, geschwister, geschwistern, kinder, kindern, kids, freunden, freundinnen, kolleginnen, schwestern, brüdern, töchtern, söhnen',
    ),
  )

/** Those whose name a word may be. */
const traeger = (wort: Wort, namen: ReadonlyMap<string, string>, endungen: readonly string[]) =>
  [...namen].filter(([, name]) => heisst(wort.gleich, schlicht(name).split(' ')[0] ?? '', endungen))

const endungen = () => liste(t('verstehen.endungen', 's'))

/** Whether a word of a text is somebody to come along: by their name, or as whoever stands after a "with". */
export function istJemand(text: string, namen: ReadonlyMap<string, string>): (wort: Wort) => boolean {
  const begleiter = neben(woerter(text), mitWem()).map(([erster]) => erster?.ab)
  const enden = endungen()
  return (wort) => begleiter.includes(wort.ab) || traeger(wort, namen, enden).length > 0
}

/** The friends that a text names, and who else is to come along. */
export function genannteIn(text: string, namen: ReadonlyMap<string, string>): Genannte {
  const enden = endungen()
  const alle = woerter(text)
  const begleiter = neben(alle, mitWem()).flatMap(aufzaehlung)
  const freunde = new Map<string, string[]>()
  const erkannt = new Set<Wort>()
  const [einzelne, viele] = [einer(), mehrere()]
  for (const [i, wort] of alle.entries()) {
    // "Con mia madre" is not with Mia.
    const eigen = [...einzelne, ...viele].includes(alle[i + 1]?.gleich ?? '')
    if (!istGross(wort.wort) && (eigen || !begleiter.includes(wort))) continue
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
      ![...einzelne, ...viele].includes(wort.gleich) &&
      /\p{L}/u.test(wort.wort) &&
      (istGross(wort.wort) || ohneGross(wort.wort)) &&
      !treffer(wort.gleich, gruppen()),
  )
  const rest = [...erkannt, ...fremde].reduce((bisher, { wort }) => bisher.replace(wort, ' '), text)
  // "My friend Lea" is one.
  const ohneNamen = alle.filter((_, i) => !erkannt.has(alle[i + 1] as Wort)).map(({ gleich }) => gleich)
  return {
    freunde: [...freunde.values()],
    fremde: fremde.map(({ wort }) => wort),
    angehoerige:
      ohneNamen.filter((wort) => einzelne.includes(wort)).length +
      2 * ohneNamen.filter((wort) => viele.includes(wort)).length,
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
