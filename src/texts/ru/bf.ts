/*
 * Names availability states in Russian; 'Занят(а)' covers both genders, and 'Сплю' speaks in the
 * first person.
 */
import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'На связи',
  v_beschaeftigt: 'Занят(а)',
  v_unterwegs: 'В пути',
  v_meeting: 'На встрече',
  v_arbeit: 'На работе',
  v_sport: 'На спорте',
  v_akku: 'Батарея почти села',
  v_schlafe: 'Сплю',
  v_ferien: 'В отпуске',
  v_krank: 'Болею',
}
