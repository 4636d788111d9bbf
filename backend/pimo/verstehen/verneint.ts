import { t } from '../../texte'
import { istGross, liste, type Wort, woerter } from './woerter'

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
  const nicht = vorschlag ? [] : verneinungen(t('verstehen.nicht', 'nicht *, nöd *, ned *, nid *'))
  const ohne = verneinungen(t('verstehen.ohne', 'ohne *, ohni *, ausser *'))
  const weg = teile.flatMap((teil) => [
    ...ohne.flatMap((eine) => verneintes(teil, eine, (wort) => zaehlt(wort) || istGross(wort.wort), false)),
    ...nicht.flatMap((eine) => verneintes(teil, eine, zaehlt, true)),
  ])
  return weg.reduce(
    (bisher, { wort, ab }) => bisher.slice(0, ab) + ' '.repeat(wort.length) + bisher.slice(ab + wort.length),
    text,
  )
}

/** Divided by commas, by ends of sentences and by a "but"; the point of a date ends nothing. */
function teileVon(text: string): Wort[][] {
  const aber = liste(t('verstehen.aber', 'aber, sondern, lieber, dafür'))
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
  if (erstes >= 0) return naechste.slice(0, erstes + 1 + verbunden(naechste.slice(erstes + 1), zaehlt))
  return auchDavor && nachher.length <= NACHSATZ ? vorher.filter(zaehlt) : []
}

/** How many words an "and" or "or" joins to the one before. */
function verbunden([und, wort, ...rest]: readonly Wort[], zaehlt: (wort: Wort) => boolean): number {
  const oder = liste(t('verstehen.und_oder', 'und, oder, noch'))
  return und && wort && oder.includes(und.gleich) && zaehlt(wort) ? 2 + verbunden(rest, zaehlt) : 0
}
