/*
 * Lists French status phrases, such as available, busy or asleep.
 */
import type { Uebersetzung } from '../de'

/**
 * "Occupé(e)" covers both genders, since the text is fixed.
 */
export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Disponible',
  v_beschaeftigt: 'Occupé(e)',
  v_unterwegs: 'En route',
  v_meeting: 'En réunion',
  v_arbeit: 'Au travail',
  v_sport: 'Au sport',
  v_akku: 'Batterie presque vide',
  v_schlafe: 'Je dors',
  v_ferien: 'En vacances',
  v_krank: 'Malade',
}
