import { t } from '@/shell/texte'
import type { Wahl } from '../kreativ/typen'

/** The looks that are there without the catalogue: each a tint over the whole picture. */
const FILTER: readonly (readonly [id: string, schluessel: string, name: string, ton: string])[] = [
  ['original', 'ew.f_original', 'Original', 'transparent'],
  ['warm', 'ew.f_warm', 'Warm', 'rgba(255,150,60,.18)'],
  ['kuehl', 'ew.f_kuehl', 'Kühl', 'rgba(70,140,255,.16)'],
  ['lebhaft', 'ew.f_lebhaft', 'Lebhaft', 'rgba(255,79,122,.12)'],
  ['film', 'ew.f_film', 'Film', 'rgba(120,90,40,.20)'],
  ['sw', 'ew.f_sw', 'S/W', 'rgba(128,128,128,.45)'],
]

export const tonVon = (filter: string): string | undefined => FILTER.find(([id]) => id === filter)?.[3]

export const eigeneLooks = (): Wahl[] =>
  FILTER.map(([id, schluessel, name]) => ({ id, name: t(schluessel, name) }))
