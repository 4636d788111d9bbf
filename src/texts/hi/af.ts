/*
 * Hindi sign-in hints: paste the code, and no password is needed.
 */
import type { Uebersetzung } from '../de'

export const af: Uebersetzung['af'] = {
  einfuegen: 'कोड चिपकाएँ',
  kein_passwort: 'पासवर्ड की ज़रूरत नहीं — तुम हमेशा उस कोड से साइन इन करते हो जो हम ई-मेल से भेजते हैं।',
}
