/*
 * Supplies two Portuguese labels, for erotic adventures and similar health topics.
 */
import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Aventuras eróticas',
  art_gesundheit: 'Temas de saúde semelhantes',
}
