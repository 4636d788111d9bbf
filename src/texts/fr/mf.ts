/*
 * Holds one short French line about company on VELUN.
 */
import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'À tes côtés sur VELUN',
}
