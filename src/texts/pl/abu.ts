import type { Uebersetzung } from '../de'

export const abu: Uebersetzung['abu'] = {
  titel: 'Moje rezerwacje i zapytania',
  hinweis: 'Rezerwacje u partnerów VELUN — stan, anulowanie, propozycje',
}
