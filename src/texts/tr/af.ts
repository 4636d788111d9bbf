/*
 * Supplies Turkish login hints: paste the emailed code, no password.
 */
import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'Kodu yapıştır',
  kein_passwort: 'Şifre gerekmez — her zaman e-postayla gönderdiğimiz kodla giriş yaparsın.',
}
