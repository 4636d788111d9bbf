import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 uur',
  d_4h: '4 uur',
  d_heute: 'Vandaag',
  d_nie: 'Niet wissen',
}
