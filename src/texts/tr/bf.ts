/*
 * Supplies Turkish availability texts a person can show, from available and busy to holiday or
 * ill.
 */
import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'Müsait',
  v_beschaeftigt: 'Meşgul',
  v_unterwegs: 'Yolda',
  v_meeting: 'Toplantıda',
  v_arbeit: 'İşte',
  v_sport: 'Sporda',
  v_akku: 'Şarj bitmek üzere',
  v_schlafe: 'Uyuyorum',
  v_ferien: 'Tatilde',
  v_krank: 'Hasta',
}
