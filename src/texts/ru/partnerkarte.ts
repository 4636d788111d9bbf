/*
 * Supplies Russian price phrases in which {betrag} takes the amount, currency included.
 */
import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} с человека',
  preis_gruppe: '{betrag} с группы',
  preis_pauschal: '{betrag} за всё',
  preis_stunde: '{betrag} в час',
}
