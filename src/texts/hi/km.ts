/*
 * One Hindi label, used for viewing a contact.
 */
import type { Uebersetzung } from '../de'

export const km: Uebersetzung['km'] = {
  ansehen: 'संपर्क देखें',
}
