import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { langdruck } from '@/platform/bedienung'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Emoji } from './emojiKatalog'
import type { Hauttoene } from './emojiSpeicher'
import { JE_REIHE, mitTon } from './emojiWahl'

interface Props {
  emojis: readonly Emoji[]
  toene: Hauttoene
  onWahl: (emoji: string) => void
  /** A long press on an emoji that has skin tones. */
  onTon: (emoji: string) => void
}

/** One row of the board's grid. */
export const EmojiReihe = memo(function EmojiReihe({ emojis, toene, onWahl, onTon }: Props) {
  return (
    <View style={stil.reihe}>
      {emojis.map(([emoji, , ton]) => {
        const gezeigt = ton ? mitTon(emoji, toene[emoji]) : emoji
        return (
          <Pressable
            key={emoji}
            role="button"
            delayLongPress={350}
            {...(ton && langdruck(t('emoji.hautfarbe', 'Hautfarbe'), () => onTon(emoji)))}
            onPress={() => onWahl(gezeigt)}
            style={({ pressed }) => [stil.zelle, pressed && { backgroundColor: F.pflaumeHell }]}
          >
            <Bildtext style={[stil.emoji, { color: F.milch }]}>{gezeigt}</Bildtext>
          </Pressable>
        )
      })}
    </View>
  )
})

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row' },
  zelle: {
    width: `${100 / JE_REIHE}%`,
    height: 44,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  emoji: { fontSize: 28, lineHeight: 36 },
})
