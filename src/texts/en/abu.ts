import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'My bookings & requests',
  hinweis: 'Bookings with VELUN partners — status, cancelling, suggestions',
}
