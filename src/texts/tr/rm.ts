/*
 * Supplies Turkish names for two kinds of matching topic.
 */
import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Erotik maceralar',
  art_gesundheit: 'Benzer sağlık konuları',
}
