import { t } from '@/shell/texte'
import type { Wahl } from '../kreativ/typen'

/** The names of the looks that are there without the catalogue. */
export const eigeneLooks = (): Wahl[] => [
  { id: 'original', name: t('ew.f_original', 'Original') },
  { id: 'warm', name: t('ew.f_warm', 'Warm') },
  { id: 'kuehl', name: t('ew.f_kuehl', 'Kühl') },
  { id: 'lebhaft', name: t('ew.f_lebhaft', 'Lebhaft') },
  { id: 'film', name: t('ew.f_film', 'Film') },
  { id: 'sw', name: t('ew.f_sw', 'S/W') },
]
