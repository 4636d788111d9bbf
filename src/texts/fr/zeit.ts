/*
 * French labels for four preferred times, from weekday daytime to spontaneous.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'En semaine, la journée',
  werktags_abends: 'En semaine, le soir',
  wochenende: 'Le week-end',
  spontan: 'Spontanément',
}
