/*
 * Supplies two Polish labels, for erotic adventures and similar health topics.
 */
import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Przygody erotyczne',
  art_gesundheit: 'Podobne tematy zdrowotne',
}
