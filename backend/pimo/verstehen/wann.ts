import { falten } from '../../../src/shell/schreibweise/falten'
import { tagNach, wochentag } from '../../partner/ortszeit'
import { sprache, t } from '../../texte'
import { kalenderFuer } from './kalender'
import { vertippt } from './vertippt'
import { liste, schlicht, treffer, type Wort, woerter } from './woerter'

interface Wann {
  /** "2024-03-05" */
  tag?: string
  /** Some day of the week that begins with `tag`. */
  woche?: true
  /** "19:30" */
  uhr?: string
}

export interface Jetzt {
  tag: string
  uhr: string
}

/**
 * The day and the time of day that a text names, in the language of the moment. `meist` is when such things begin: by
 * it "at eight" is in the morning or in the evening.
 */
export function wannIn(text: string, jetzt: Jetzt, meist = '14:00'): Wann {
  const { uhr, rest } = uhrIn(ausgeschrieben(text), meist)
  return { ...tagIn(rest, jetzt, uhr), uhr }
}

/** "Sa 14 Uhr" is on Saturday; "so" alone is no Sunday. */
const ausgeschrieben = (text: string): string =>
  kalenderFuer(sprache()).kurz.reduce(
    (bisher, [kurz, lang]) =>
      // A form for each word of each language takes longer to make than to look for the word.
      bisher.includes(kurz)
        ? bisher.replace(new RegExp(`(?<![\\p{L}\\p{M}])${kurz}(?=[.,]?(?:\\s\\d|$))`, 'gu'), lang)
        : bisher,
    text,
  )

const zweistellig = (zahl: number | string) => String(zahl).padStart(2, '0')

function uhrIn(text: string, meist: string): { uhr?: string; rest: string } {
  const klein = inZiffern(falten(text))
  const [vor, nach] = [liste(t('verstehen.vor_uhr', 'um, ab, gegen')), nachUhr()].map((worte) =>
    worte.join('|'),
  )
  const formen = [
    '(\\d{1,2})[:h](\\d\\d)(?!\\d)',
    // Of "14-16 Uhr" the first; apart from its hour, "am" is the German word before a day.
    `(\\d{1,2})(?:[.:](\\d\\d))?(?:\\s?[-–]\\s?\\d{1,2}(?:[.:]\\d\\d)?)?(?:[ap]m|\\s?(?:${nach}))(?![\\p{L}\\p{M}])`,
    `(?<![\\p{L}\\p{M}])(?:${vor})\\s(\\d{1,2})(?:[.:](\\d\\d))?(?![\\d.]|\\s?[/])`,
  ]
  const zeit = tageszeit(text)
  for (const form of formen) {
    const [ganz = '', stunden = '', minuten = '00'] = new RegExp(form, 'u').exec(klein) ?? []
    if (!ganz || Number(stunden) > 23 || Number(minuten) > 59) continue
    const stunde = /[ap]m$/.test(ganz)
      ? (Number(stunden) % 12) + (ganz.endsWith('pm') ? 12 : 0)
      : gemeint(stunden, Number.parseInt(zeit ?? meist, 10))
    return { uhr: `${zweistellig(stunde)}:${minuten}`, rest: klein.replace(ganz, ' ') }
  }
  return { uhr: zeit, rest: klein }
}

/** Of the two hours that a clock face shows alike, the one nearer to when it is likely. */
function gemeint(stunden: string, meist: number): number {
  const frueh = Number(stunden)
  const spaet = frueh + 12
  // Who goes running at nine does so in the morning; who goes out, in the evening.
  const eindeutig = stunden.startsWith('0') || frueh === 0 || spaet > Math.max(20, meist + 2)
  return !eindeutig && Math.abs(spaet - meist) < Math.abs(frueh - meist) ? spaet : frueh
}

export const nachUhr = (): string[] => liste(t('verstehen.nach_uhr', 'uhr, h'))

/** From one on. */
export const zahlworte = (): string[] =>
  liste(t('verstehen.zahlen', 'eins, zwei, drei, vier, fünf, sechs, sieben, acht, neun, zehn, elf, zwölf'))

/** "Um halb acht" becomes "um 7:30". */
function inZiffern(text: string): string {
  const zahlen = zahlworte()
  let neu = text.replace(/[\p{L}\p{M}]+/gu, (wort) => {
    const zahl = zahlen.indexOf(schlicht(wort)) + 1
    return zahl ? String(zahl) : wort
  })
  const halbe: [number, string][] = [
    [-1, t('verstehen.halb_vor', 'halb *')],
    [0, t('verstehen.halb_nach', '-')],
  ]
  for (const [mehr, muster] of halbe) {
    for (const eines of muster.split(',').filter((einer) => einer.includes('*'))) {
      const form = new RegExp(falten(eines.trim()).replace('*', '(?<!\\d)(\\d{1,2})(?![\\d:.])'), 'gu')
      neu = neu.replace(form, (_, stunde) => `${Number(stunde) + mehr || 12}:30`)
    }
  }
  return neu
}

/** Also within longer words, such as "Freitagabend": the longest one says it best. */
function tageszeit(text: string): string | undefined {
  const worte = ` ${schlicht(text)}`
  const zeiten: [string, string][] = [
    ['09:00', t('verstehen.morgens', 'frühstück, zmorge, brunch, vormittag, morgens, am morgen, früh')],
    ['12:00', t('verstehen.mittags', 'mittag, lunch, zmittag')],
    ['15:00', t('verstehen.nachmittags', 'nachmittag')],
    ['19:00', t('verstehen.abends', 'abend, znacht, dinner, feierabend')],
    ['21:00', t('verstehen.nachts', 'heute nacht, in der nacht, spätabends')],
  ]
  const laengen = zeiten.map(([uhr, suche]) => ({
    uhr,
    laenge: Math.max(
      ...liste(suche).map((wort) => (worte.includes(wort.length > 4 ? wort : ` ${wort}`) ? wort.length : 0)),
    ),
  }))
  const beste = laengen.reduce((eine, andere) => (andere.laenge > eine.laenge ? andere : eine))
  return beste.laenge ? beste.uhr : undefined
}

function tagIn(text: string, { tag: heute, uhr: jetzt }: Jetzt, uhr?: string): Wann {
  const { monate, relativ, wochen } = kalenderFuer(sprache())
  const datum = datumIn(text, monate, heute)
  if (datum) return { tag: datum }
  // Of two people who say so each means another week.
  if (treffer(text, t('verstehen.uebernaechst', 'übernächst'))) return {}

  const worte = ` ${schlicht(text)} `
  const montag = tagNach(heute, (8 - wochentag(heute)) % 7 || 7)
  const naechste = treffer(
    text,
    t('verstehen.naechste_woche', 'nächste woche, nächster woche, nächsten woche, kommende woche'),
  )
  const spaeter = naechste ? 1 : wochen.find(([, wort]) => worte.includes(` ${wort} `))?.[0]
  const woche = spaeter && tagNach(montag, 7 * (spaeter - 1))
  const genannt = wochentagIn(woerter(text).map(({ gleich }) => gleich))
  if (genannt !== undefined) {
    if (woche) return { tag: tagNach(woche, (genannt + 6) % 7) }
    const in_ = (genannt - wochentag(heute) + 7) % 7
    return { tag: tagNach(heute, in_ || (uhr && uhr <= jetzt ? 7 : 0)) }
  }
  const nah = relativ.find(([, wort]) => worte.includes(` ${wort} `))
  if (nah) return { tag: tagNach(heute, nah[0]) }
  if (treffer(text, heuteWorte())) return { tag: heute }
  if (treffer(text, t('verstehen.wochenende', 'wochenende, weekend')))
    return { tag: tagNach(heute, (6 - wochentag(heute) + 7) % 7) }
  return woche ? { tag: woche, woche: true } : {}
}

/** The day of the week that is named, from 0 for Sunday: of two the one that says it best. */
function wochentagIn(worte: readonly string[]): number | undefined {
  const { tage } = kalenderFuer(sprache())
  const mundart = t(
    'verstehen.wochentage',
    'sunntig sundig, mäntig määntig mentig, zischtig ziischtig zyschtig, mittwuch, dunschtig dunnschtig donnschtig, fritig friitig frytig, samschtig samstig',
  ).split(',')
  const genannt = tage.flatMap((name, nr) =>
    [name, ...schlicht(mundart[nr] ?? '').split(' ')].flatMap((eines) =>
      eines && worte.some((wort) => istTagesname(wort, eines)) ? [{ eines, nr }] : [],
    ),
  )
  return genannt.sort((a, b) => b.eines.length - a.eines.length)[0]?.nr
}

const istTagesname = (wort: string, name: string): boolean => wort.startsWith(name) || vertippt(wort, name, 6)

/** Whether a word by itself names a day, such as one that doesn't suit. */
export const istTag = ({ gleich }: Wort): boolean =>
  wochentagIn([gleich]) !== undefined ||
  kalenderFuer(sprache()).relativ.some(([, wort]) => wort === gleich) ||
  treffer(gleich, heuteWorte()) > 0

const heuteWorte = () => t('verstehen.heute', 'heut, hüt')

/** A date in figures, or with the month's name. Without a year it is the next one of its kind. */
function datumIn(text: string, monate: string[][], heute: string): string | undefined {
  const [, tag = '', monat = '', jahr = ''] =
    /(?<!\d)(\d{1,2})[./]\s?(\d{1,2})(?:[./]\s?(\d{4}|\d{2}))?(?!\d)/.exec(text) ?? []
  if (tag) return alsTag(Number(tag), Number(monat), jahr && `20${jahr.slice(-2)}`, heute)
  const worte = schlicht(text)
  for (const [nr, namen] of monate.entries()) {
    for (const name of namen.filter((einer) => worte.includes(einer))) {
      const [, vorne, hinten, mit = ''] =
        new RegExp(
          `(?:(?<!\\d)(\\d{1,2})\\p{L}{0,2} (?:de |of )?${name}|${name} (\\d{1,2})(?!\\d))(?: (?:de )?(20\\d\\d))?`,
          'u',
        ).exec(worte) ?? []
      if (vorne || hinten) return alsTag(Number(vorne || hinten), nr + 1, mit, heute)
    }
  }
  return monatstagIn(worte, heute)
}

/** "On the 4th" is the next one. */
function monatstagIn(worte: string, heute: string): string | undefined {
  const muster = t('verstehen.monatstag', 'am *').split(',')
  const [tag] = muster.flatMap((eines) => {
    const form = falten(eines.trim()).replace('*', '(\\d{1,2})(?!\\d)')
    return new RegExp(`(?<![\\p{L}\\p{M}])${form}`, 'u').exec(worte)?.[1] ?? []
  })
  if (!tag) return undefined
  return Array.from({ length: 62 }, (_, spaeter) => tagNach(heute, spaeter)).find(
    (einer) => Number(einer.slice(8)) === Number(tag),
  )
}

function alsTag(tag: number, monat: number, jahr: string, heute: string): string | undefined {
  const im = (eines: string | number) => `${eines}-${zweistellig(monat)}-${zweistellig(tag)}`
  const dieses = im(jahr || heute.slice(0, 4))
  const genannt = jahr || dieses >= heute ? dieses : im(Number(heute.slice(0, 4)) + 1)
  // The 31st of a shorter month is no day.
  return monat > 0 && monat < 13 && !Number.isNaN(Date.parse(genannt)) && tagNach(genannt, 0) === genannt
    ? genannt
    : undefined
}
