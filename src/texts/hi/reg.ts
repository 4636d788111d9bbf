/*
 * Hindi sign-up words; terms, and, privacy policy are pieces of one sentence.
 */
import type { Uebersetzung } from '../de'

export const reg: Uebersetzung['reg'] = {
  agb_name: 'शर्तें',
  agb_und: 'और',
  datenschutz: 'गोपनीयता नीति',
  code_kurz: 'कोड',
}
