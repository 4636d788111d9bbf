/*
 * Names two sensitive French subjects: erotic adventures and similar health topics.
 */
import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Aventures érotiques',
  art_gesundheit: 'Thèmes de santé semblables',
}
