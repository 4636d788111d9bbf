import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Dostępny(a)',
  v_beschaeftigt: 'Zajęty(a)',
  v_unterwegs: 'W drodze',
  v_meeting: 'Na spotkaniu',
  v_arbeit: 'W pracy',
  v_sport: 'Na treningu',
  v_akku: 'Bateria prawie pusta',
  v_schlafe: 'Śpię',
  v_ferien: 'Na urlopie',
  v_krank: 'Chory(a)',
}
