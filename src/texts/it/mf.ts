import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'Al tuo fianco su VELUN',
}
