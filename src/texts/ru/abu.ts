/*
 * Supplies the Russian title and hint for bookings with partners.
 */
import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Мои брони и запросы',
  hinweis: 'Брони у партнёров VELUN — статус, отмена, предложения',
}
