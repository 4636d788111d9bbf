/*
 * Supplies Portuguese price lines by basis.
 */
import type { Uebersetzung } from '../de'

/**
 * The strings add no currency, so {betrag} must bring it along.
 */
export const partnerkarte: Uebersetzung['partnerkarte'] = {
  preis_person: '{betrag} por pessoa',
  preis_gruppe: '{betrag} por grupo',
  preis_pauschal: '{betrag} preço fixo',
  preis_stunde: '{betrag} por hora',
}
