import { t } from '@/shell/texte'
import { SNAP_ZEITEN } from './grenzen'

const alle: readonly number[] = SNAP_ZEITEN

/** The time after this one; the first follows the last, and whatever is none. */
export const naechsteZeit = (s: number): number => alle[(alle.indexOf(s) + 1) % alle.length] ?? 1

export const zeitZeichen = (s: number): string => (s ? `${s} s` : '∞')

export const zeitName = (s: number): string =>
  s ? t('snap.sekunden', '{n} Sekunden', { n: s }) : t('snap.unendlich', 'Bis zum Schliessen')
