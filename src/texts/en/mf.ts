import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'Your companion on VELUN',
}
