import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} per person',
  preis_gruppe: '{betrag} per group',
  preis_pauschal: '{betrag} flat rate',
  preis_stunde: '{betrag} per hour',
}
