/*
 * Names in Portuguese when somebody has time, from weekdays to spontaneous.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'Dias úteis, de dia',
  werktags_abends: 'Dias úteis, à noite',
  wochenende: 'Ao fim de semana',
  spontan: 'Espontaneamente',
}
