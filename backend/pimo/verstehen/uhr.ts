import { muster } from './muster'
import { TEIL, TEILE, teilBei } from './teile'
import { zweistellig } from './zweistellig'

const KEINE_STUNDE = 'mass|tag|woche|stunde|person|ter|v\\d|m\\d+'

type Uhrzeit = [stunde: number, minute: number]

const davor = (minuten: number, [stunde = 0]: number[]): Uhrzeit => [stunde - 1 || 12, 60 - minuten]
const danach = (minuten: number, [stunde = 0]: number[]): Uhrzeit => [stunde, minuten]

/** What is said of a clock, the most telling first. */
const UHREN: readonly [RegExp, (zahlen: number[]) => Uhrzeit][] = [
  [muster('t(\\d+):(\\d+)'), ([stunde = 0, minute = 0]) => [stunde, minute]],
  [muster('halbe(\\d+)'), (zahlen) => davor(30, zahlen)],
  [muster('halbvor um? H'), (zahlen) => davor(30, zahlen)],
  [muster('viertelin H'), (zahlen) => davor(45, zahlen)],
  [muster('viertelvor um|den|an? H', KEINE_STUNDE), (zahlen) => davor(15, zahlen)],
  [muster('viertelnach um|den|an? H', KEINE_STUNDE), (zahlen) => danach(15, zahlen)],
  [muster('H uhr? viertelvor'), (zahlen) => davor(15, zahlen)],
  [muster('H uhr? viertelnach'), (zahlen) => danach(15, zahlen)],
  [muster('H uhr? halb'), (zahlen) => danach(30, zahlen)],
  [muster('halb H', KEINE_STUNDE), (zahlen) => danach(30, zahlen)],
  // "From 5 to 7" is not five to seven.
  [
    muster('(?:w?(5|10|20|25)) vor H', KEINE_STUNDE, 'ab'),
    ([minuten = 0, ...stunde]) => davor(minuten, stunde),
  ],
  [
    muster('(?:w?(5|10|20|25)) nach H', KEINE_STUNDE, 'ab'),
    ([minuten = 0, ...stunde]) => danach(minuten, stunde),
  ],
  [muster('H uhr? minus N'), ([stunde = 0, minuten = 0]) => davor(minuten, [stunde])],
  [muster('ab H vor H'), ([stunde = 0]) => [stunde, 0]],
  [muster('H bis H'), ([stunde = 0]) => [stunde, 0]],
  [muster('p(\\d+)\\.(\\d+)\\.'), ([stunde = 0, minute = 0]) => [stunde, minute]],
  [muster('H uhr w?([1-5]?[05])', KEINE_STUNDE), ([stunde = 0, minute = 0]) => [stunde, minute]],
  [muster('H am|pm|uhr'), (zahlen) => danach(0, zahlen)],
  [muster('um|uhr|ab um|den|an? H', KEINE_STUNDE), (zahlen) => danach(0, zahlen)],
  [muster('h(\\d+)', KEINE_STUNDE), (zahlen) => danach(0, zahlen)],
  // "Am zwei" is an hour, "am 2." a day.
  [muster('an w(\\d+)', KEINE_STUNDE), (zahlen) => danach(0, zahlen)],
  [muster(`H ${TEIL}`), (zahlen) => danach(0, zahlen)],
  [muster(`${TEIL} H`, KEINE_STUNDE), (zahlen) => danach(0, zahlen)],
  [muster('(?:wt|kurz)\\d H', KEINE_STUNDE), (zahlen) => danach(0, zahlen)],
]

/** The time of day, and what is left to say which day. */
export function uhrIn(sinn: string, meist: number): { uhr?: string; rest: string } {
  for (const [form, lesen] of UHREN) {
    const gefunden = form.exec(sinn)
    if (!gefunden) continue
    const [ganz, ...zahlen] = gefunden
    const [stunde, minute] = lesen(zahlen.flatMap((zahl) => (zahl === undefined ? [] : Number(zahl))))
    if (stunde > 23 || minute > 59) continue
    const genau = zahlen[0]?.startsWith('0') || stunde === 0 || stunde > 12
    const nachmittags = / (am|pm)\b/.exec(sinn.slice(gefunden.index, gefunden.index + ganz.length + 3))?.[1]
    const h = genau
      ? stunde
      : nachmittags
        ? (stunde % 12) + (nachmittags === 'pm' ? 12 : 0)
        : gemeint(stunde, teilBei(sinn, gefunden.index), meist)
    // The day before the hour is still to be read.
    const tag = / (?:wt|kurz)\d/.exec(ganz)?.[0] ?? ''
    return { uhr: `${zweistellig(h)}:${zweistellig(minute)}`, rest: sinn.replace(ganz, `${tag} t`) }
  }
  const teil = teilBei(sinn, 0)
  return { uhr: teil && TEILE[teil].uhr, rest: sinn }
}

/** Of the two hours that a clock face shows alike, the one that is meant. */
function gemeint(frueh: number, teil: ReturnType<typeof teilBei>, meist: number): number {
  const spaet = frueh === 12 ? frueh : frueh + 12
  // "At one in the night" is early in the morning.
  if (teil) return frueh < TEILE[teil].ab && !(teil === 'nachts' && frueh < 6) ? spaet : frueh
  // Who goes running at nine does so in the morning; who goes out, in the evening.
  const eindeutig = spaet > Math.max(20, meist + 2)
  if (frueh < 5) return spaet
  return !eindeutig && Math.abs(spaet - meist) < Math.abs(frueh - meist) ? spaet : frueh
}
