/*
 * Holds one short Spanish line about company on VELUN.
 */
import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'A tu lado en VELUN',
}
