import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Disponible',
  v_beschaeftigt: 'Ocupado/a',
  v_unterwegs: 'En camino',
  v_meeting: 'En una reunión',
  v_arbeit: 'En el trabajo',
  v_sport: 'Haciendo deporte',
  v_akku: 'Batería casi agotada',
  v_schlafe: 'Durmiendo',
  v_ferien: 'De vacaciones',
  v_krank: 'Enfermo/a',
}
