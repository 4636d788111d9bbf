import { StyleSheet } from 'react-native'
import { schrift, useDarstellung } from '@/shell/aussehen/darstellung'
import { useBlase } from '@/shell/aussehen/useBlase'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Schrift, type SchriftProps } from '@/shell/kit/Schrift'

interface Props extends SchriftProps {
  /** They stand in the member's own bubble. */
  vonMir: boolean
}

/** The words of a message, as large as the member has chosen for chats. */
export function Worte({ vonMir, style, ...text }: Props) {
  const fontSize = schrift(sg(16, useEinfach()), useDarstellung())
  const lineHeight = Math.round(fontSize * 1.35)
  return (
    <Schrift
      staerke={vonMir ? 500 : 400}
      farbe={useBlase(vonMir).schrift}
      {...text}
      style={[stil.worte, { fontSize, lineHeight }, style]}
    />
  )
}

const stil = StyleSheet.create({
  worte: {
    // A browser would let a long word widen the bubble.
    maxWidth: '100%',
    // The small print below answers to a tap beyond its edge, yet not on the words.
    zIndex: 1,
  },
})
