import type { Verstanden } from '../../../src/pimo/typen'
import { t } from '../../texte'
import { liste, schlicht, stehtIn, treffer } from '../verstehen/woerter'

type Wert = Verstanden['wert']

/** What each of these says about a field. */
export interface Mengen {
  nein: Wert
  wenig?: Wert
  manchmal?: Wert
  viel?: Wert
  /** Where one of these words is all that was said. */
  genannt?: readonly [wert: Wert, worte: () => string]
}

/** As they are looked for: "nicht sehr" is little, and not very. */
const STUFEN = {
  wenig: () =>
    t(
      'verstehen.wenig',
      'wenig, weniger, kaum, selten, unwichtig, nicht so, nicht sehr, nicht besonders, nicht viel, nicht oft, nicht jeden, nicht jede, nicht unbedingt, nicht regelmässig',
    ),
  viel: () =>
    t(
      'verstehen.viel',
      'viel, viele, sehr, oft, mega, extrem, unverzichtbar, ohne humor, ohne lachen, ohne romantik, ohne geht, täglich, regelmässig, jeden tag, jeden abend, jede woche',
    ),
  manchmal,
  nein: () =>
    t(
      'verstehen.nein',
      'nein, nicht, nichts, nie, niemals, kein, keine, keinen, keiner, keins, ungern, hasse, langweilig, egal, nichtraucher, nichtraucherin, alkoholfrei, aufgehört, aufgegeben, nicht mehr, ufghört, ufgheert, nümme, nüm, nei, nöd, ned, nid',
    ),
} as const satisfies Record<string, () => string>

function manchmal(): string {
  return t(
    'verstehen.manchmal',
    'ab und zu, manchmal, gelegentlich, hin und wieder, beides, je nachdem, darauf an, drauf an, mal so, dazwischen, mittel, druf a, druf aa, weder noch',
  )
}

export function menge(text: string, { genannt, ...mengen }: Mengen): Wert | undefined {
  const stufe = (['wenig', 'manchmal', 'viel', 'nein'] as const).find((eine) => stehtIn(text, STUFEN[eine]()))
  if (stufe) return mengen[stufe]
  return genannt && treffer(text, genannt[1]()) ? genannt[0] : undefined
}

/** How many kinds of such words a text has: whose language knows "never" understands it better than who reads past it. */
export const mengenIn = (text: string): number =>
  Object.values(STUFEN).filter((worte) => stehtIn(text, worte())).length

/** Neither the one nor the other. */
export const istDazwischen = (text: string): boolean => stehtIn(text, manchmal())

export const istVerneint = (text: string): boolean =>
  stehtIn(text, STUFEN.nein()) || stehtIn(text, STUFEN.wenig())

/** What somebody says who has no answer. */
export const weissNicht = (): readonly string[] =>
  liste(
    t(
      'verstehen.weiss_nicht',
      'weiss nicht, weiss ich nicht, ich weiss nicht, nicht sicher, bin nicht sicher, keine ahnung, egal, nächste, nächste frage, will ich nicht sagen, das geht dich nichts an',
    ),
  )

/** The parts of an answer: a "not" in one of them says nothing of the others. */
export function teileVon(text: string): string[] {
  const trenner = liste(t('verstehen.und_aber', 'und, aber, dafür, sondern, als, statt, anstatt'))
  const mehrere = (worte: string) => worte.includes(' ')
  // The "und" of "ab und zu" parts nothing, and the "not" of "not sure" denies nothing.
  const fest = (teil: string) =>
    liste(manchmal())
      .filter(mehrere)
      .reduce((bisher, worte) => bisher.replaceAll(worte, worte.replaceAll(' ', '_')), teil)
  const ohne = (teil: string) =>
    weissNicht()
      .filter(mehrere)
      .reduce((bisher, worte) => bisher.replaceAll(worte, ' '), teil)
  return text
    .split(/[,.;!?\n]/)
    .flatMap((teil) => ` ${fest(ohne(schlicht(teil)))} `.split(new RegExp(` (?:${trenner.join('|')}) `)))
    .map((teil) => teil.replaceAll('_', ' ').trim())
}
