/** A place in the state: knows what lies below it, and what to save when that changes. */
export interface Ort {
  /** The record around it: within the same one things may move. */
  satz: string
  unter: (name: string) => Ort
  geaendert: (name: string, vorher: unknown) => void
  /** Of a table alone: they are told the key of each record that changes. */
  hoerer?: Hoerer
}

export type Hoerer = Set<(satz: string) => void>

/** By the plain object: where it lies, and the view of it that reports changes. */
const orte = new WeakMap<object, Ort>()
const sichten = new WeakMap<object, object>()
/** By the view: its plain object. */
const rohe = new WeakMap<object, object>()

/** A view of plain data that reads and changes like the data itself, and tells its place of each change. */
export function beobachten<T extends object>(daten: T, ort: Ort): T {
  const schon = sichten.get(daten)
  if (schon) return schon as T
  const sicht: T = new Proxy<object>(daten, { get, set, deleteProperty }) as T
  orte.set(daten, ort)
  sichten.set(daten, sicht)
  rohe.set(sicht, daten)
  return sicht
}

/** Data that is handed out to read: nothing in it can be written to, however deep. */
export type NurLesbar<T> = T extends object ? { readonly [Name in keyof T]: NurLesbar<T[Name]> } : T

/** The plain data, where thousands of entries are looked through: ten times as quick. A change in it would be lost. */
export const nurLesen = <T extends object>(sicht: T): NurLesbar<T> =>
  (rohe.get(sicht) ?? sicht) as NurLesbar<T>

const ortVon = (ziel: object) => orte.get(ziel) as Ort

/** Who listens to the changes of this table; the plain one that `nurLesen` gives. */
export function hoererVon(tabelle: object): Hoerer {
  const hoerer = orte.get(tabelle)?.hoerer
  if (!hoerer) throw new Error('Only a whole table of the state tells of its changes.')
  return hoerer
}

function get(ziel: object, name: string | symbol): unknown {
  const wert = Reflect.get(ziel, name)
  if (!istObjekt(wert) || typeof name === 'symbol') return wert
  return sichten.get(wert) ?? beobachten(wert, ortVon(ziel).unter(name))
}

function set(ziel: object, name: string, wert: unknown): boolean {
  const vorher = Reflect.get(ziel, name)
  const neu = istObjekt(wert) ? (rohe.get(wert) ?? wert) : wert
  if (Object.is(neu, vorher) && Object.hasOwn(ziel, name)) return true
  const ort = ortVon(ziel)
  const gesetzt = Reflect.set(ziel, name, aufnehmen(wert, ort.unter(name)))
  ort.geaendert(name, vorher)
  return gesetzt
}

function deleteProperty(ziel: object, name: string): boolean {
  if (!Object.hasOwn(ziel, name)) return true
  const vorher = Reflect.get(ziel, name)
  const weg = Reflect.deleteProperty(ziel, name)
  ortVon(ziel).geaendert(name, vorher)
  return weg
}

/** The plain data of a value that comes to lie here. What another record holds already is copied. */
function aufnehmen(wert: unknown, ort: Ort): unknown {
  if (!istObjekt(wert)) return wert
  let daten = rohe.get(wert) ?? wert
  const bisher = orte.get(daten)
  if ((bisher && bisher.satz !== ort.satz) || Object.isFrozen(daten))
    daten = JSON.parse(JSON.stringify(daten))
  orte.set(daten, ort)
  for (const [name, teil] of Object.entries(daten)) {
    const neu = aufnehmen(teil, ort.unter(name))
    if (neu !== teil) Reflect.set(daten, name, neu)
  }
  return daten
}

const istObjekt = (wert: unknown): wert is object => typeof wert === 'object' && wert !== null
