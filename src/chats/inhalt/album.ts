import { t } from '@/shell/texte'
import type { Inhalt } from './Inhalt'

/** What was sent together. */
export const album: Inhalt = {
  in: ({ album }) => album !== undefined,
  worte: () => t('cm.album', 'Album'),
}
