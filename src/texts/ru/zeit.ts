/*
 * Supplies Russian answers for when someone has time to meet.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'В будни днём',
  werktags_abends: 'В будни вечером',
  wochenende: 'На выходных',
  spontan: 'Спонтанно',
}
