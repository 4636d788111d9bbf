import { sprache, t } from '../../texte'
import { istDevanagari, klang } from './klang'
import { istGross, liste, neben, ohneGross, schlicht, treffer, type Wort, woerter } from './woerter'

interface Genannte {
  /** For each name in the text, the friends who bear it. */
  freunde: string[][]
  /** Names after "with" that none of them bears. */
  fremde: string[]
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

/** The friends that a text names, and who else is to come along. */
export function genannteIn(text: string, namen: ReadonlyMap<string, string>): Genannte {
  const endungen = liste(t('verstehen.endungen', 's'))
  const alle = woerter(text)
  const begleiter = neben(alle, mitWem()).flatMap(aufzaehlung)
  const freunde = new Map<string, string[]>()
  const erkannt = new Set<Wort>()
  for (const wort of alle) {
    if (!istGross(wort.wort) && !begleiter.includes(wort)) continue
    const passende = [...namen].filter(([, name]) =>
      heisst(wort.gleich, schlicht(name).split(' ')[0] ?? '', endungen),
    )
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
      /\p{L}/u.test(wort.wort) &&
      (istGross(wort.wort) || ohneGross(wort.wort)) &&
      !treffer(wort.gleich, gruppen()),
  )
  const rest = [...erkannt, ...fremde].reduce((bisher, { wort }) => bisher.replace(wort, ' '), text)
  return { freunde: [...freunde.values()], fremde: fremde.map(({ wort }) => wort), rest }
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
