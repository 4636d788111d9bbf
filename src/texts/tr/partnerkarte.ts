/*
 * Supplies Turkish price phrases; {betrag} comes last, so "Kişi başı {betrag}" needs no suffix.
 */
import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: 'Kişi başı {betrag}',
  preis_gruppe: 'Grup başına {betrag}',
  preis_pauschal: 'Sabit fiyat {betrag}',
  preis_stunde: 'Saat başına {betrag}',
}
