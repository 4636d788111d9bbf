import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Erotic adventures',
  art_gesundheit: 'Similar health topics',
}
