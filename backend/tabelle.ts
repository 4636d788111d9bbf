/**
 * What a record is to a member whom it names:
 *
 * |           | given out with the account's data          | as the account is deleted          |
 * | --------- | ------------------------------------------ | ---------------------------------- |
 * | `eigen`   | yes                                        | it goes                            |
 * | `beitrag` | yes, also to the others in the same record | it goes                            |
 * | `geteilt` | yes                                        | it stays, and names them no longer |
 * | `intern`  | no                                         | it goes                            |
 * | `zugang`  | no                                         | it goes                            |
 * | `fremd`   | no                                         | it stays, and names them no longer |
 * | `akte`    | no                                         | it stays as it is                  |
 *
 * As two accounts become one, each of them follows.
 *
 * `zugang` is what opens something of theirs to whoever holds it: a link, a key, a code on its way. It also goes as soon
 * as they lock a device out, unless its field `anmeldung` names a sign-in that still stands.
 */
export type Rolle = 'eigen' | 'beitrag' | 'geteilt' | 'intern' | 'zugang' | 'fremd' | 'akte'

/**
 * Where records name members: `von` is a field, `leute.*` each value in a list or an object, `je.#` each key
 * of an object, `$` the key of the record itself, and an empty place the record, when it is no more than a name.
 * The role holds for the smallest entry around that place: for `je.#` it is what stands under the key, for `von`
 * the whole record.
 */
type Wessen = Readonly<Record<string, Rolle>>

interface Angaben<T> {
  /** Empty when its records name nobody. */
  wessen: Wessen
  /** For what lasts seconds: it is in memory alone. */
  fluechtig?: boolean
  /** Every call writes to it, and nothing falls due by that alone. */
  beiJedemRuf?: true
  /** Where it names stored files, in the same way: they go with the record. */
  dateien?: readonly string[]
  /**
   * A start must not fail for what can be missed: it reads back so many records and drops the others. The newest of
   * each `je`, a field, come first.
   */
  neueste?: { je: string; hoechstens: number }
  /** The record, or each that this holds of, is about several people, and over when they turn out to be one. */
  zwischen?: true | ((satz: T) => boolean)
  /** Both accounts have a record under their own key, and become one. Without it the first stays as it is. */
  vereinen?(bleibt: T, geht: T): void
}

interface Tabelle<T> extends Angaben<T> {
  art: 'tabelle'
  /** Lies under each saved record, so that one saved before a field existed has it too. */
  leer: T
  /** Lists that grow, each with its empty entry: every entry of theirs is saved by itself. */
  einzeln: Readonly<Record<string, unknown>>
}

interface Wert<T> extends Angaben<T> {
  art: 'wert'
  leer: T
}

/** Records by their key. */
export const tabelle = <T>(
  leer: T,
  angaben: Angaben<T> & { einzeln?: { [F in keyof T]?: T[F] extends (infer E)[] ? E : never } },
): Tabelle<T> => ({ art: 'tabelle', leer, einzeln: {}, ...angaben })

/** A single value; whatever changes in it, it is saved whole. */
export const wert = <T>(leer: T, angaben: Angaben<T>): Wert<T> => ({ art: 'wert', leer, ...angaben })

/** What stands in the state for these tables. */
export type Inhalt<S> =
  S extends Tabelle<infer T>
    ? Record<string, T>
    : S extends Wert<infer T>
      ? T
      : { [K in keyof S]: Inhalt<S[K]> }

export type Blatt = Tabelle<unknown> | Wert<unknown>

export const istBlatt = (was: object): was is Blatt => 'art' in was && 'leer' in was

/** All tables below, each with its way through the state. */
export function blaetter(
  gruppe: object,
  weg: readonly string[] = [],
): { weg: readonly string[]; blatt: Blatt }[] {
  if (istBlatt(gruppe)) return [{ weg, blatt: gruppe }]
  return Object.entries(gruppe).flatMap(([name, was]) => blaetter(was, [...weg, name]))
}
