/*
 * Supplies Turkish choices for a time span, including not deleting.
 */
import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 saat',
  d_4h: '4 saat',
  d_heute: 'Bugün',
  d_nie: 'Silme',
}
