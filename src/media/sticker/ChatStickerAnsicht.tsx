import { View } from 'react-native'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { t } from '@/shell/texte'
import type { StickerBeilage } from '../typen'
import { AvatarSticker } from './AvatarSticker'
import { bewegungName } from './bewegungen'
import { StreifenSticker } from './StreifenSticker'
import { stickerName } from './sticker'

/** The sticker of a chat message. */
export function ChatStickerAnsicht({ b }: { b: StickerBeilage }) {
  if (b.weg) {
    return (
      <Bildtext role="img" aria-label={t('cst.weg', 'Sticker nicht mehr verfügbar')} style={{ fontSize: 48 }}>
        {b.avatar ? '🧍' : '✨'}
      </Bildtext>
    )
  }
  return (
    <View role="img" aria-label={beschreibung(b)}>
      {b.avatar ? (
        <AvatarSticker pfad={b.bild} bewegung={b.bewegung} />
      ) : (
        <StreifenSticker bild={b.bild} bilder={b.bilder ?? 12} ms={b.ms ?? 90} />
      )}
    </View>
  )
}

const beschreibung = ({ avatar, bewegung = '', id = '' }: StickerBeilage): string =>
  avatar
    ? `${t('cst.avatar', 'Mein Avatar bewegt')} · ${bewegungName(bewegung, t('cst.b_huepfen', 'Hüpfen'))}`
    : stickerName(id)
