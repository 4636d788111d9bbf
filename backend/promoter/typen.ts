import type { Nutzung } from '../../src/promoter/typen'

export interface Einstieg {
  /** When the member first saw the welcome. */
  gesehen?: number
  /** What they want to use the app for; until they say so, the welcome is due again from then on. */
  wahl?: Nutzung
  wieder?: number
  /** What they said of a step that the account itself doesn't show. */
  schritte: Record<string, 'erledigt' | 'spaeter'>
}
