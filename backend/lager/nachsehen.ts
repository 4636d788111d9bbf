import { eintrag } from '../../src/shell/eintrag'
import { jetzt } from '../uhr'
import { type NurLesbar, nurLesen } from './beobachten'
import { fristen } from './fristen'
import { neben } from './neben'
import { verzeichnis } from './verzeichnis'

/** Names records at which somebody has to look again, as something has changed since it was last asked. */
type Grund<Z> = (zustand: Z) => readonly string[]

/** Those of a table that have changed themselves; or with `wen` whom they are about, now or before the change. */
export function geaendert<Z, T extends object>(
  tabelle: (zustand: Z) => Record<string, T>,
  wen?: (satz: NurLesbar<T>, id: string) => readonly string[],
): Grund<Z> {
  const von = neben((ids) => ({ geaendert: new Set(ids), bisher: new Map<string, readonly string[]>() }))
  return (zustand) => {
    const saetze: Readonly<Record<string, NurLesbar<T>>> = nurLesen(tabelle(zustand))
    const { geaendert, bisher } = von(saetze)
    const ids = [...geaendert]
    geaendert.clear()
    if (!wen) return ids
    return ids.flatMap((id) => {
      const satz = eintrag(saetze, id)
      const [vorher, nun] = [bisher.get(id) ?? [], satz ? [...wen(satz, id)] : []]
      if (nun.length) bisher.set(id, nun)
      else bisher.delete(id)
      return [...vorher, ...nun]
    })
  }
}

/** Those of a table whose time has come, to the second; `wann` as for `fristen`. */
export function faellige<Z, T extends object>(
  tabelle: (zustand: Z) => Record<string, T>,
  wann: (satz: NurLesbar<T>) => number | undefined,
): Grund<Z> {
  const gekommene = fristen(wann)
  return (zustand) => gekommene(tabelle(zustand)).map(([id]) => id)
}

/** All of them are looked at so often, as time passes for them too. */
const ALLE_MS = 60_000

/**
 * For records that depend on others: `woran` says of each on whom or what. It is looked at as soon as it has changed or
 * one of these reasons names it or something of that, and once a minute anyway. After a look that has failed it waits for
 * the next.
 */
export function nachsehen<Z extends object, T extends object>(
  tabelle: (zustand: Z) => Record<string, T>,
  woran: (satz: NurLesbar<T>, id: string) => readonly string[],
  ...gruende: Grund<Z>[]
): (zustand: Z, ansehen: (id: string, satz: NurLesbar<T>) => void) => void {
  const selbst = geaendert(tabelle)
  const haengenAn = verzeichnis<T>((satz, id) => [id, ...woran(satz, id)])
  const staende = new WeakMap<Z, { offen: Set<string>; ganz: number }>()
  return (zustand, ansehen) => {
    const stand = staende.get(zustand) ?? { offen: new Set(), ganz: jetzt() }
    staende.set(zustand, stand)
    const { offen, ganz } = stand
    const saetze: Readonly<Record<string, NurLesbar<T>>> = nurLesen(tabelle(zustand))
    // The clock may have been moved back too.
    const alle = Math.abs(jetzt() - ganz) >= ALLE_MS
    if (alle) stand.ganz = jetzt()
    for (const id of alle ? Object.keys(saetze) : selbst(zustand)) offen.add(id)
    for (const was of new Set(gruende.flatMap((grund) => grund(zustand)))) {
      for (const [id] of haengenAn(tabelle(zustand), was)) offen.add(id)
    }
    for (const id of offen) {
      const satz = eintrag(saetze, id)
      offen.delete(id)
      try {
        if (satz) ansehen(id, satz)
      } catch (fehler) {
        // Last next time: it holds up none of the others.
        offen.add(id)
        throw fehler
      }
    }
  }
}
