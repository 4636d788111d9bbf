/*
 * Supplies the Turkish heading and hint for bookings and requests.
 */
import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Rezervasyonlarım ve isteklerim',
  hinweis: 'VELUN partnerlerindeki rezervasyonlar — durum, iptal, öneriler',
}
