/*
 * Explains in French that login uses an e-mailed code, not a password.
 */
import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Coller le code',
  kein_passwort:
    "Pas besoin de mot de passe — tu te connectes toujours avec un code que nous t'envoyons par e-mail.",
}
