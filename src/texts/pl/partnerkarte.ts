import type { Uebersetzung } from '../de'

export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} za osobę',
  preis_gruppe: '{betrag} za grupę',
  preis_pauschal: '{betrag} ryczałtem',
  preis_stunde: '{betrag} za godzinę',
}
