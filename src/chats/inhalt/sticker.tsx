import { ChatStickerAnsicht } from '@/media/sticker/ChatStickerAnsicht'
import { t } from '@/shell/texte'
import type { Inhalt } from './Inhalt'

export const sticker: Inhalt = {
  in: ({ beilage }) => beilage?.art === 'sticker',
  worte: () => t('cst.titel', 'Sticker'),
  Bild: ({ nachricht: { beilage } }) =>
    beilage?.art === 'sticker' ? <ChatStickerAnsicht b={beilage} /> : null,
  ohneGrund: true,
}
