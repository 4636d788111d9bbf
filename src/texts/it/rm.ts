import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Avventure erotiche',
  art_gesundheit: 'Temi di salute simili',
}
