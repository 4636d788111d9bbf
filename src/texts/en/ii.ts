import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 hour',
  d_4h: '4 hours',
  d_heute: 'Today',
  d_nie: "Don't delete",
}
