/*
 * Gives the French title and hint for bookings and requests.
 */
import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Mes réservations & demandes',
  hinweis: 'Réservations chez les partenaires VELUN — état, annulation, propositions',
}
