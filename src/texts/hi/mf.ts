/*
 * One short Hindi line introducing the companion, for an empty place.
 */
import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'VELUN पर तुम्हारी साथी',
}
