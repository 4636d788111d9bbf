import { StyleSheet, View } from 'react-native'
import type { GleitendProps } from './Gleitend'

export const AUFTRITT_MS = 180

/** A browser moves by itself what its style sheets describe. */
export const Gleitend = ({ auftritt, ms, style, onLayout, children }: GleitendProps) => (
  <View onLayout={onLayout} style={[style, auftritt && stil[auftritt], ms && uebergang(ms)]}>
    {children}
  </View>
)

const uebergang = ({ platz, deckung }: { platz: number; deckung: number }): object => ({
  transition: `height ${platz}ms ease-out, margin ${platz}ms ease-out, transform ${platz}ms ease-out, opacity ${deckung}ms`,
})

const lauf = { animationDuration: `${AUFTRITT_MS}ms`, animationTimingFunction: 'ease-out' }

const stil = StyleSheet.create({
  steigt: {
    ...lauf,
    animationKeyframes: { from: { opacity: 0, transform: 'translateY(8px)' } },
  } as object,
  blendet: { ...lauf, animationKeyframes: { from: { opacity: 0 } } } as object,
})
