import { eintrag } from '../../src/shell/eintrag'
import { hoererVon, type NurLesbar, nurLesen } from './beobachten'

/**
 * Finds the records of a table that have something in common, such as whom they are for, in the order in which they
 * came. Only what has changed since the last call is looked at.
 */
export function verzeichnis<T extends object>(
  gemeinsam: (satz: NurLesbar<T>) => string | number | undefined,
) {
  // It lives as long as the table that it belongs to.
  const je = new WeakMap<object, Seiten<T>>()
  return (tabelle: Record<string, T>, was: string | number): [string, NurLesbar<T>][] => {
    const saetze = nurLesen(tabelle)
    const hoerer = hoererVon(saetze)
    let seiten = je.get(hoerer)
    if (!seiten) {
      const neue = new Seiten(gemeinsam, Object.keys(saetze))
      hoerer.add((id) => neue.geaendert.add(id))
      je.set(hoerer, neue)
      seiten = neue
    }
    return seiten.lesen(saetze, was)
  }
}

type Saetze<T> = Readonly<Record<string, NurLesbar<T>>>

class Seiten<T extends object> {
  readonly geaendert: Set<string>
  private readonly seiten = new Map<string | number, Set<string>>()
  /** On which page a record stands. */
  private readonly wo = new Map<string, string | number>()

  constructor(
    private readonly gemeinsam: (satz: NurLesbar<T>) => string | number | undefined,
    ids: string[],
  ) {
    this.geaendert = new Set(ids)
  }

  lesen(saetze: Saetze<T>, was: string | number): [string, NurLesbar<T>][] {
    for (const id of this.geaendert) this.einordnen(id, eintrag(saetze, id))
    this.geaendert.clear()
    return [...(this.seiten.get(was) ?? [])].map((id) => [id, saetze[id] as NurLesbar<T>])
  }

  private einordnen(id: string, satz: NurLesbar<T> | undefined): void {
    const { seiten, wo } = this
    const bisher = wo.get(id)
    const nun = satz && this.gemeinsam(satz)
    if (nun === bisher) return
    if (bisher !== undefined) {
      const seite = seiten.get(bisher)
      seite?.delete(id)
      if (!seite?.size) seiten.delete(bisher)
      wo.delete(id)
    }
    if (nun === undefined) return
    seiten.set(nun, (seiten.get(nun) ?? new Set()).add(id))
    wo.set(id, nun)
  }
}
