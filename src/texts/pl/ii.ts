import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 godzina',
  d_4h: '4 godziny',
  d_heute: 'Dzisiaj',
  d_nie: 'Nie usuwaj',
}
