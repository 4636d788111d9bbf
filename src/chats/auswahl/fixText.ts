import { t } from '@/shell/texte'
import type { Fixiert } from '../typen'

/** A pinned message in one line. */
export function fixText({ text, medium }: Fixiert): string {
  if (text || !medium) return text
  if (medium === 'sprache') return `🎤 ${t('gc.sprache', 'Sprachnachricht')}`
  return medium === 'video' ? `🎬 ${t('cm.video', 'Video')}` : `📷 ${t('cm.foto', 'Foto')}`
}
