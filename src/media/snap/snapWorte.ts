import { t } from '@/shell/texte'
import type { Medium, SnapKurz, Snapzustand } from '../typen'

/** How far a snap that the member has sent has come, as a sign and in words. */
export function snapStand(zustand: Snapzustand = 'gesendet'): { zeichen: string; text: string } {
  switch (zustand) {
    case 'pruefung':
      return { zeichen: '⏳', text: t('snap.z_pruefung', 'Wird geprüft') }
    case 'abgelehnt':
      return { zeichen: '⛔', text: t('snap.z_abgelehnt', 'Nicht zugestellt') }
    case 'geloescht':
      return { zeichen: '↩', text: t('snap.z_geloescht', 'Zurückgeholt') }
    case 'geoeffnet':
      return { zeichen: '▷', text: t('snap.z_geoeffnet', 'Geöffnet') }
    case 'zugestellt':
      return { zeichen: '➤', text: t('snap.z_zugestellt', 'Zugestellt') }
    default:
      return { zeichen: '➤', text: t('snap.z_gesendet', 'Gesendet') }
  }
}

export const snapName = ({ art }: Pick<Medium, 'art'>): string =>
  art === 'video' ? t('snap.video', 'Video-Snap') : t('snap.foto', 'Snap')

/** A snap in the inbox, in one line. */
export function snapListe(snap?: SnapKurz): string {
  if (!snap) return ''
  const { art, von_mir, zustand, screenshot } = snap
  if (zustand === 'neu') return `${art === 'video' ? '🟪' : '🟥'} ${t('snap.neu', 'Neuer Snap')}`
  if (!von_mir) return `◻ ${t('snap.z_geoeffnet', 'Geöffnet')}`
  if (screenshot) return `📸 ${t('snap.screenshot', 'Screenshot gemacht')}`
  const { zeichen, text } = snapStand(zustand)
  return `${zeichen} ${text}`
}
