/*
 * Explains in Portuguese that login uses an e-mailed code, without a password.
 */
import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Colar o código',
  kein_passwort: 'Não precisas de palavra-passe — entras sempre com um código que te enviamos por e-mail.',
}
