/*
 * Phrases Spanish prices by unit.
 */
import type { Uebersetzung } from '../de'

/**
 * {betrag} comes first, so the amount must bring its own currency.
 */
export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} por persona',
  preis_gruppe: '{betrag} por grupo',
  preis_pauschal: '{betrag} precio fijo',
  preis_stunde: '{betrag} por hora',
}
