import { t } from '@/shell/texte'
import type { Inhalt } from './Inhalt'

export const sticker: Inhalt = {
  in: ({ beilage }) => beilage?.art === 'sticker',
  worte: () => t('cst.titel', 'Sticker'),
}
