/*
 * One Hindi title, shown for adding a contact.
 */
import type { Uebersetzung } from '../de'

export const kh: Uebersetzung['kh'] = {
  titel: 'संपर्क जोड़ें',
}
