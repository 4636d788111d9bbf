import type { Funktion, Me } from '../src/shell/typen'

export interface Mitglied {
  id: string
  /** What the member's own "/me" answers. */
  konto: Omit<Me, 'id'>
  /** In E.164 form; empty without a confirmed number. */
  nummer: string
  geschlecht: string
  geburtsdatum: string
  /** When the member last used the app, in milliseconds. */
  zuletzt: number
  /** Features switched apart from everyone's for this member. */
  funktionen: Partial<Record<Funktion, boolean>>
}
