import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'Weekdays during the day',
  werktags_abends: 'Weekday evenings',
  wochenende: 'At the weekend',
  spontan: 'Spontaneously',
}
