import { tagNach, wochentag } from '../../partner/ortszeit'
import { muster } from './muster'
import { TEIL } from './teile'
import { zweistellig } from './zweistellig'

// What follows a number that is no day of the month.
const KEIN_TAG = `uhr|am|pm|mass|tag|woche|stunde|halb|viertelvor|viertelnach|person|v\\d|name|${TEIL}`
const VOR_STUNDE = 'um|uhr|halbvor|halb|viertelin|viertelvor|viertelnach|vor|nach'

const DATEN: readonly [RegExp, (zahlen: number[]) => { tag: number; monat?: number }][] = [
  ...Array.from({ length: 12 }, (_, i) => i + 1).flatMap(
    (monat): [RegExp, (zahlen: number[]) => { tag: number; monat: number }][] => [
      [muster(`T|[wh](\\d+) ter? von|den? m${monat}`), (tage) => ({ tag: tage.find(Boolean) ?? 0, monat })],
      [muster(`m${monat} den? T`, KEIN_TAG), ([tag = 0]) => ({ tag, monat })],
    ],
  ),
  [muster('den|an den? T ter?', KEIN_TAG, VOR_STUNDE), ([tag = 0]) => ({ tag })],
  [muster('den|an den? o(\\d+)', 'uhr', VOR_STUNDE), ([tag = 0]) => ({ tag })],
  [muster('T ter'), ([tag = 0]) => ({ tag })],
  [muster('d(\\d+)', KEIN_TAG, VOR_STUNDE), ([tag = 0]) => ({ tag })],
]

/** A date, in figures or words. Without a month or a year it is the next one of its kind. */
export function datumIn(sinn: string, heute: string): { tag?: string; rest: string } {
  const ohne = (ganz: string) => sinn.replace(ganz, ' _')
  const punkt = / p(\d+)\.(\d+)\.(\d*)(?= |$)(?! uhr)/u.exec(sinn)
  if (punkt && !muster('um p\\S+').test(sinn)) {
    const [ganz, tag, monat, jahr = ''] = punkt
    const gemeint = alsTag(Number(tag), Number(monat), jahr && `20${jahr.slice(-2)}`, heute)
    if (gemeint) return { tag: gemeint, rest: ohne(ganz) }
  }
  const jahr = / m\d+ (20\d\d)(?= |$)/u.exec(sinn)?.[1] ?? ''
  for (const [form, lesen] of DATEN) {
    const [ganz, ...zahlen] = form.exec(sinn) ?? []
    if (!ganz) continue
    const { tag, monat } = lesen(zahlen.map(Number))
    const gemeint = monat ? alsTag(tag, monat, jahr, heute) : naechster(tag, heute)
    if (gemeint) return { tag: gemeint, rest: ohne(ganz) }
  }
  // "Mercredi 9" is a date where the 9th is a Wednesday, and an hour where it isn't.
  const [ganz, name, zahl] = muster('(?:wt|kurz)(\\d) naechste? an? den? T', KEIN_TAG).exec(sinn) ?? []
  const tag = ganz && naechster(Number(zahl), heute)
  return tag && wochentag(tag) === Number(name) ? { tag, rest: ohne(ganz) } : { rest: sinn }
}

const naechster = (tag: number, heute: string): string | undefined =>
  Array.from({ length: 62 }, (_, spaeter) => tagNach(heute, spaeter)).find(
    (einer) => Number(einer.slice(8)) === tag,
  )

function alsTag(tag: number, monat: number, jahr: string, heute: string): string | undefined {
  const im = (eines: string | number) => `${eines}-${zweistellig(monat)}-${zweistellig(tag)}`
  const dieses = im(jahr || heute.slice(0, 4))
  const genannt = jahr || dieses >= heute ? dieses : im(Number(heute.slice(0, 4)) + 1)
  // The 31st of a shorter month is no day.
  return monat > 0 && monat < 13 && !Number.isNaN(Date.parse(genannt)) && tagNach(genannt, 0) === genannt
    ? genannt
    : undefined
}
