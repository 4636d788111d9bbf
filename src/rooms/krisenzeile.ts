import type { Krisennummer } from '@/shell/notruf'
import { t } from '@/shell/texte'

/** Whom one can call, each with its number. */
export const krisenzeile = (krisen: readonly Krisennummer[]): string =>
  krisen.map(({ art, nummer }) => `${t(`rs.krise_${art}`, art)} ${nummer}`).join(' · ')
