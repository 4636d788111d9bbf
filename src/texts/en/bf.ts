import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Available',
  v_beschaeftigt: 'Busy',
  v_unterwegs: 'Out and about',
  v_meeting: 'In a meeting',
  v_arbeit: 'At work',
  v_sport: 'Doing sport',
  v_akku: 'Battery almost empty',
  v_schlafe: 'Sleeping',
  v_ferien: 'On holiday',
  v_krank: 'Ill',
}
