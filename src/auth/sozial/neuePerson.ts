import type { Absicht, SozialAntwort } from '../beitritt/typen'

/** Who comes from another provider and has no account yet. */
export type NeuePerson = SozialAntwort & { absicht?: Absicht }

/**
 * In memory alone, for the form to which it leads: its token makes an account, and an address would keep it in the
 * browser's history.
 */
let person: NeuePerson | undefined

export const neuePerson = (): NeuePerson | undefined => person

export function neuePersonMerken(neue: NeuePerson | undefined): void {
  person = neue
}
