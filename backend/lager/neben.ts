import { hoererVon } from './beobachten'

/**
 * Keeps something beside each table, for as long as that lives: made from the keys of its records, it finds in
 * `geaendert` which of them have changed since it last emptied that.
 */
export function neben<N extends { readonly geaendert: Set<string> }>(neu: (ids: string[]) => N) {
  const je = new WeakMap<object, N>()
  return (saetze: object): N => {
    const hoerer = hoererVon(saetze)
    const schon = je.get(hoerer)
    if (schon) return schon
    const eines = neu(Object.keys(saetze))
    hoerer.add((id) => eines.geaendert.add(id))
    je.set(hoerer, eines)
    return eines
  }
}
