import { ChatStickerAnsicht } from '@/media/sticker/ChatStickerAnsicht'
import type { BildProps } from './Ansicht'

export const StickerBild = ({ nachricht: { beilage } }: BildProps) =>
  beilage?.art === 'sticker' ? <ChatStickerAnsicht b={beilage} /> : null
