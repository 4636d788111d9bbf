/*
 * Italian sign-in hints: paste the code, and no password is needed.
 */
import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Incolla il codice',
  kein_passwort: 'Nessuna password necessaria — accedi sempre con un codice che ti mandiamo per e-mail.',
}
