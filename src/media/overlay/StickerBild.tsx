import { Image } from 'expo-image'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { stickerQuelle } from '../kreativ/masse'
import type { Kreativ } from '../kreativ/typen'
import { InfoAnsicht } from './InfoAnsicht'
import { bildseite, emojigroesse } from './masse'
import type { Stickerstueck } from './typen'

interface Props {
  s: Stickerstueck
  w: number
  k: Kreativ
  /** What the season's motifs look like. */
  emojis: Partial<Record<string, string>>
}

/** A sticker as it stands on a picture: the editor and all who see it later draw it by this. */
export function StickerBild({ s, w, k, emojis }: Props) {
  if (s.art === 'info') return <InfoAnsicht s={s} w={w} />
  if (s.art === 'bild') {
    const seite = bildseite(k, s, w)
    return seite ? (
      <Image
        source={stickerQuelle(k, s.motiv)}
        accessibilityLabel=""
        // A browser would drag it out of the page.
        style={{ width: seite, height: seite, pointerEvents: 'none' }}
      />
    ) : null
  }
  const fontSize = emojigroesse(s, w)
  const zeichen = s.art === 'saison' ? (emojis[s.motiv] ?? k.sticker_emoji[s.motiv] ?? '✨') : s.motiv
  return <Bildtext style={{ fontSize, lineHeight: fontSize * 1.3 }}>{zeichen}</Bildtext>
}
