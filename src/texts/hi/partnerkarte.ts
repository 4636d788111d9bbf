/*
 * Hindi price lines by charging basis. They add no currency, so {betrag} must bring its own.
 */
import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} प्रति व्यक्ति',
  preis_gruppe: '{betrag} प्रति समूह',
  preis_pauschal: '{betrag} एकमुश्त',
  preis_stunde: '{betrag} प्रति घंटा',
}
