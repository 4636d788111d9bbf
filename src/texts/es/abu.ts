import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Mis reservas y solicitudes',
  hinweis: 'Reservas con socios de VELUN: estado, cancelación, propuestas',
}
