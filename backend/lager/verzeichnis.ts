import { eintrag } from '../../src/shell/eintrag'
import { type NurLesbar, nurLesen } from './beobachten'
import { neben } from './neben'

/**
 * Finds the records of a table that have something in common, such as whom they are for, in the order in which they
 * came. One that is for several people stands under each of them. Only what has changed since the last call is looked at.
 */
export function verzeichnis<T>(gemeinsam: Gemeinsam<T>) {
  const seitenVon = neben((ids) => new Seiten(gemeinsam, ids))
  return (tabelle: Record<string, T>, was: string | number): [string, NurLesbar<T>][] => {
    const saetze = nurLesen(tabelle) as Saetze<T>
    return seitenVon(saetze).lesen(saetze, was)
  }
}

type Was = string | number
type Gemeinsam<T> = (satz: NurLesbar<T>, id: string) => Was | readonly Was[] | undefined
type Saetze<T> = Readonly<Record<string, NurLesbar<T>>>

class Seiten<T> {
  readonly geaendert: Set<string>
  private readonly seiten = new Map<Was, Set<string>>()
  /** On which pages a record stands. */
  private readonly wo = new Map<string, readonly Was[]>()

  constructor(
    private readonly gemeinsam: Gemeinsam<T>,
    ids: string[],
  ) {
    this.geaendert = new Set(ids)
  }

  lesen(saetze: Saetze<T>, was: Was): [string, NurLesbar<T>][] {
    for (const id of this.geaendert) this.einordnen(id, eintrag(saetze, id))
    this.geaendert.clear()
    return [...(this.seiten.get(was) ?? [])].map((id) => [id, saetze[id] as NurLesbar<T>])
  }

  private einordnen(id: string, satz: NurLesbar<T> | undefined): void {
    const { seiten, wo } = this
    const bisher = wo.get(id) ?? []
    const nun = [(satz && this.gemeinsam(satz, id)) ?? []].flat()
    if (nun.length === bisher.length && nun.every((was, i) => was === bisher[i])) return
    const [vorher, nachher] = [new Set(bisher), new Set(nun)]
    for (const was of vorher.difference(nachher)) {
      const seite = seiten.get(was)
      seite?.delete(id)
      if (!seite?.size) seiten.delete(was)
    }
    for (const was of nachher.difference(vorher)) seiten.set(was, (seiten.get(was) ?? new Set()).add(id))
    if (nun.length) wo.set(id, nun)
    else wo.delete(id)
  }
}
