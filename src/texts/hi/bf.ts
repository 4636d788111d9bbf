/*
 * Ready-made Hindi availability notes, from available to ill. The sleeping entry carries both the
 * masculine and feminine verb form.
 */
import type { Uebersetzung } from '../de'

export const bf: Uebersetzung['bf'] = {
  v_verfuegbar: 'उपलब्ध',
  v_beschaeftigt: 'व्यस्त',
  v_unterwegs: 'सफ़र में',
  v_meeting: 'मीटिंग में',
  v_arbeit: 'काम पर',
  v_sport: 'खेल में',
  v_akku: 'बैटरी लगभग ख़त्म',
  v_schlafe: 'सो रहा/रही हूँ',
  v_ferien: 'छुट्टी पर',
  v_krank: 'बीमार',
}
