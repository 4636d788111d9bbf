import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Mijn boekingen & aanvragen',
  hinweis: 'Reserveringen bij VELUN-partners — stand van zaken, annuleren, suggesties',
}
