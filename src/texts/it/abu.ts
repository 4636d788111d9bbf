/*
 * Italian title and hint for the user's own bookings and requests.
 */
import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Le mie prenotazioni & richieste',
  hinweis: 'Prenotazioni dai partner VELUN — stato, disdetta, proposte',
}
