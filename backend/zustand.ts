import type { Teil } from './Teil'
import type { Inhalt } from './tabelle'
import type * as TEILE from './teile'

type Teile = typeof TEILE

/** All that the back end knows: by subsystem, what its tables hold. Every record must survive JSON. */
export type Zustand = {
  [Name in keyof Teile]: Teile[Name] extends Teil<infer Tabellen> ? Inhalt<Tabellen> : never
}
