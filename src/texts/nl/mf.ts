import type { Uebersetzung } from '../de'

export const mf: Uebersetzung['mf'] = {
  leer_kurz: 'Jouw maatje bij VELUN',
}
