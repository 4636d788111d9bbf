import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} a persona',
  preis_gruppe: '{betrag} a gruppo',
  preis_pauschal: '{betrag} a forfait',
  preis_stunde: "{betrag} all'ora",
}
