import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} per persoon',
  preis_gruppe: '{betrag} per groep',
  preis_pauschal: '{betrag} vast bedrag',
  preis_stunde: '{betrag} per uur',
}
