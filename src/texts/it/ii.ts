import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 ora',
  d_4h: '4 ore',
  d_heute: 'Oggi',
  d_nie: 'Non cancellare',
}
