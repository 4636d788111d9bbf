/*
 * Phrases French prices by unit.
 */
import type { Uebersetzung } from '../de'

/**
 * {betrag} comes first, so the amount must bring its own currency.
 */
export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} par personne',
  preis_gruppe: '{betrag} par groupe',
  preis_pauschal: '{betrag} forfait',
  preis_stunde: '{betrag} par heure',
}
