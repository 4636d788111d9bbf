import { LOCALE, type Sprache } from '../../../src/texts/sprachen'
import { schlicht } from './woerter'

interface Kalender {
  /** From 0 for Sunday. */
  tage: string[]
  /** "Sa" and its like, with the whole word. */
  kurz: [kurz: string, lang: string][]
  monate: string[][]
  /** "Today" and its neighbours, as days from now. */
  relativ: [tage: number, worte: string][]
  /** "In two weeks" and so on. */
  wochen: [wochen: number, worte: string][]
}

const kalender = new Map<Sprache, Kalender>()

/** What days and months are called in a language. */
export function kalenderFuer(code: Sprache): Kalender {
  const da = kalender.get(code)
  if (da) return da
  const ort = LOCALE[code]
  // One for all days of a kind: to make them takes longer than all that is done with them.
  const form = (felder: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(ort, { ...felder, timeZone: 'UTC' })
  const [lang, kurz] = [form({ weekday: 'long' }), form({ weekday: 'short' })]
  const monatsformen = [form({ month: 'long' }), form({ day: 'numeric', month: 'long' })]
  const name = (wie: Intl.DateTimeFormat, monat: number, tag: number, teil: string) => {
    const teile = wie.formatToParts(Date.UTC(2023, monat, tag))
    return schlicht(teile.find(({ type }) => type === teil)?.value ?? '')
  }
  const naechste = new Intl.RelativeTimeFormat(ort, { numeric: 'auto' })
  const neu: Kalender = {
    // Nobody says all of "sexta-feira". The first of January 2023 was a Sunday.
    tage: [1, 2, 3, 4, 5, 6, 7].map((tag) => stamm(name(lang, 0, tag, 'weekday').split(' ')[0])),
    kurz: [1, 2, 3, 4, 5, 6, 7].map((tag) => {
      const am = Date.UTC(2023, 0, tag)
      return [kurz.format(am).replace('.', ''), lang.format(am)]
    }),
    monate: Array.from({ length: 12 }, (_, monat) =>
      monatsformen.map((eine) => name(eine, monat, 1, 'month')),
    ),
    // In Hindi one word means both the day before and the day after: plans lie ahead.
    relativ: [2, 1, 0, -1, 3, 4, 5, 6, 7, 8, 9, 10].map((tage) => [
      tage,
      schlicht(naechste.format(tage, 'day')),
    ]),
    wochen: [2, 3, 4].map((wochen) => [wochen, schlicht(naechste.format(wochen, 'week'))]),
  }
  kalender.set(code, neu)
  return neu
}

/** Without the vowel that changes with the case: "среда" is "в среду". */
const stamm = (wort = ''): string => (wort.length > 4 ? wort.replace(/[aeiouаеяь]$/u, '') : wort)
