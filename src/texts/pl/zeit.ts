/*
 * Names in Polish when somebody has time, from weekdays to spontaneous.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'W tygodniu w ciągu dnia',
  werktags_abends: 'W tygodniu wieczorem',
  wochenende: 'W weekend',
  spontan: 'Spontanicznie',
}
