import { wissen } from './sprachwissen'
import { istGross, liste, neben, type Wort, woerter } from './woerter'

/** "Not with our Luca": what is denied stands near, and after no number. */
const NAH = 2

/** Behind a "not" that denies what came before it stand so few words: "Thursday is not good". */
const NACHSATZ = 2

interface Verneinung {
  worte: string[]
  /** What it denies stands after it. */
  danach: boolean
}

/** The text without whom and which days it rules out. `zaehlt` knows names and days. */
export function ohneVerneintes(text: string, zaehlt: (wort: Wort) => boolean): string {
  const teile = teileVon(text)
  // "Why not on Friday with Mia?" denies nothing.
  const vorschlag = teile.length === 1 && text.includes('?')
  const nicht = vorschlag ? [] : verneinungen(wissen().nicht)
  const ohne = verneinungen(wissen().ohne)
  const weg = teile.flatMap((teil) => [
    // "The cinema with Mia was awful", or "Mia has cancelled", plans nothing.
    ...(istVorbei(teil) ? teil : []),
    ...ohne.flatMap((eine) => verneintes(teil, eine, (wort) => zaehlt(wort) || istGross(wort.wort), false)),
    ...nicht.flatMap((eine) => verneintes(teil, eine, zaehlt, true)),
  ])
  return weg.reduce(
    (bisher, { wort, ab }) => bisher.slice(0, ab) + ' '.repeat(wort.length) + bisher.slice(ab + wort.length),
    text,
  )
}

/** Whether this tells of what is over. Letter by letter: "wäre" is no "war". */
export const istVorbei = (worte: readonly Wort[]): boolean => {
  const gesagt = ` ${worte.map(({ wort }) => wort.toLowerCase()).join(' ')} `
  return wissen()
    .vorbei.split(', ')
    .some((eines) => gesagt.includes(` ${eines.replace(/[’']/g, ' ')} `))
}

/** Divided by commas, by ends of sentences and by a "but"; the point of a date ends nothing. */
function teileVon(text: string): Wort[][] {
  const aber = liste(wissen().aber)
  const teile: Wort[][] = [[]]
  for (const wort of woerter(text)) {
    const davor = text.slice(0, wort.ab)
    if (wort.wort === ',' || aber.includes(wort.gleich) || /[^\d\s][.!?;]\s+$/.test(davor)) teile.push([])
    if (wort.wort !== ',') teile.at(-1)?.push(wort)
  }
  return teile.filter(({ length }) => length > 0)
}

const verneinungen = (muster: string): Verneinung[] =>
  muster
    .split(',')
    .filter((eines) => eines.includes('*'))
    .map((eines) => ({
      worte: woerter(eines).map(({ gleich }) => gleich),
      danach: eines.trim().endsWith('*'),
    }))

function verneintes(
  teil: readonly Wort[],
  { worte, danach }: Verneinung,
  zaehlt: (wort: Wort) => boolean,
  auchDavor: boolean,
): Wort[] {
  const i = teil.findIndex((_, ab) => worte.every((wort, n) => teil[ab + n]?.gleich === wort))
  if (i < 0) return []
  const [vorher, nachher] = [teil.slice(0, i), teil.slice(i + worte.length)]
  const naechste = danach ? nachher : vorher.toReversed()
  const erstes = naechste.findIndex(zaehlt)
  const nah = erstes <= NAH && !naechste.slice(0, erstes).some(({ wort }) => /^\d/.test(wort))
  if (erstes >= 0 && nah) return naechste.slice(0, erstes + 1 + verbunden(naechste.slice(erstes + 1), zaehlt))
  if (!auchDavor || nachher.length > NACHSATZ) return []
  // "With Mia I haven't eaten yet" says nothing against her.
  const mit = nachher.length ? neben(vorher, wissen().mit).map(([wort]) => wort) : []
  return vorher.filter((wort) => zaehlt(wort) && !mit.includes(wort))
}

/** How many words an "and" or "or" joins to the one before. */
function verbunden([und, wort, ...rest]: readonly Wort[], zaehlt: (wort: Wort) => boolean): number {
  const oder = liste(wissen().und)
  return und && wort && oder.includes(und.gleich) && zaehlt(wort) ? 2 + verbunden(rest, zaehlt) : 0
}
