import { woertlich } from '@/shell/schreibweise/woertlich'
import { mitLinks, type Textteil } from './links'

/** A message cut up at its links and at the names of those whom it mentions. */
export function textteile(text: string, namen: readonly string[] = []): Textteil[] {
  if (!namen.length) return mitLinks(text)
  // "@Anna Maria" is not "@Anna".
  const laengsteZuerst = [...namen].sort((a, b) => b.length - a.length).map(woertlich)
  return text
    .split(new RegExp(`(@(?:${laengsteZuerst.join('|')}))`))
    .flatMap((stueck, i) =>
      i % 2 ? { schluessel: `${i}`, text: stueck, erwaehnt: true } : mitLinks(stueck, `${i}.`),
    )
}

/** The parts up to the cut. A link that it shortens still leads to its whole address. */
export function bisZumSchnitt(teile: readonly Textteil[], schnitt: number): Textteil[] {
  let frei = schnitt
  return teile.flatMap((teil) => {
    const text = teil.text.slice(0, frei)
    frei -= text.length
    return text ? { ...teil, text } : []
  })
}
