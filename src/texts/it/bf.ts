/*
 * Ready-made Italian availability notes. Where the adjective depends on gender, as in busy or ill,
 * both endings are given.
 */
import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Disponibile',
  v_beschaeftigt: 'Occupato/a',
  v_unterwegs: 'In giro',
  v_meeting: 'In riunione',
  v_arbeit: 'Al lavoro',
  v_sport: 'A fare sport',
  v_akku: 'Batteria quasi scarica',
  v_schlafe: 'Dormo',
  v_ferien: 'In vacanza',
  v_krank: 'Malato/a',
}
