/*
 * Supplies the Portuguese title and hint for bookings with partners.
 */
import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'As minhas reservas e pedidos',
  hinweis: 'Reservas nos parceiros da VELUN — estado, cancelamento, propostas',
}
