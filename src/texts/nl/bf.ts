import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Beschikbaar',
  v_beschaeftigt: 'Bezig',
  v_unterwegs: 'Onderweg',
  v_meeting: 'In een vergadering',
  v_arbeit: 'Aan het werk',
  v_sport: 'Aan het sporten',
  v_akku: 'Batterij bijna leeg',
  v_schlafe: 'Slaap',
  v_ferien: 'Op vakantie',
  v_krank: 'Ziek',
}
