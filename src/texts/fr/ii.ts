/*
 * Words French time spans, from one hour to not erasing.
 */
import type { Uebersetzung } from '../de'

export const ii: Uebersetzung['ii'] = {
  d_1h: '1 heure',
  d_4h: '4 heures',
  d_heute: "Aujourd'hui",
  d_nie: 'Ne pas effacer',
}
