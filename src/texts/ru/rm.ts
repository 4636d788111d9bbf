/*
 * Supplies Russian names for two kinds of matching topic.
 */
import type { Uebersetzung } from '../de'

export const rm: Uebersetzung['rm'] = {
  art_erotik: 'Эротические приключения',
  art_gesundheit: 'Похожие темы здоровья',
}
