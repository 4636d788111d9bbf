/*
 * Supplies one short Portuguese line for an empty state.
 */
import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'Ao teu lado na VELUN',
}
