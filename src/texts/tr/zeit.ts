/*
 * Turkish labels for weekday daytime, weekday evening, weekend and spontaneous availability.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'Hafta içi gündüz',
  werktags_abends: 'Hafta içi akşam',
  wochenende: 'Hafta sonu',
  spontan: 'Spontane',
}
