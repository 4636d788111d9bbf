/*
 * Hindi labels for four preferred times, from weekday daytime to spontaneous.
 */
import type { Uebersetzung } from '../de'

export const zeit: Uebersetzung['zeit'] = {
  werktags_tag: 'कामकाजी दिनों में दिन में',
  werktags_abends: 'कामकाजी दिनों में शाम को',
  wochenende: 'सप्ताहांत में',
  spontan: 'अचानक',
}
