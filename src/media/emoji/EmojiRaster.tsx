import { use } from 'react'
import { Liste } from '@/platform/liste/Liste'
import { BlattRand } from '@/shell/kit/blatt/Blattrolle'
import { ABSTAND } from '@/shell/masse'
import { EmojiReihe } from './EmojiReihe'
import type { Emoji } from './emojiKatalog'
import type { Hauttoene } from './emojiSpeicher'
import { reihen } from './emojiWahl'

interface Props {
  emojis: readonly Emoji[]
  toene: Hauttoene
  onWahl: (emoji: string) => void
  /** A long press on an emoji that has skin tones. */
  onTon: (emoji: string) => void
}

/** The grid of the board. */
export function EmojiRaster({ emojis, ...reihe }: Props) {
  return (
    <Liste
      data={reihen(emojis)}
      extraData={reihe.toene}
      keyExtractor={([erstes]) => erstes?.[0] ?? ''}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: use(BlattRand) + ABSTAND.l }}
      renderItem={({ item }) => <EmojiReihe emojis={item} {...reihe} />}
    />
  )
}
