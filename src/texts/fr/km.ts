/*
 * Holds the French label for viewing a contact.
 */
import type { Uebersetzung } from '../de'

export const km: Uebersetzung['km'] = {
  ansehen: 'Voir le contact',
}
