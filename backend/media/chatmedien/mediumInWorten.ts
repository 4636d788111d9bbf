import type { Medium } from '../../../src/media/typen'
import { t } from '../../texte'

/** What a notification says of it. */
export function mediumInWorten(art: Medium['art']): string {
  if (art === 'foto') return t('pe.foto', '📷 Foto')
  return art === 'video' ? `🎬 ${t('pe.video', 'Video')}` : `🎤 ${t('pe.sprache', 'Sprachnachricht')}`
}
