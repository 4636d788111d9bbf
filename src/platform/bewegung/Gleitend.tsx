import type { ReactNode } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

export interface GleitendProps {
  /** How the box comes in when it is mounted; without it, it stands there at once. */
  auftritt?: 'steigt' | 'blendet'
  /** Over how long it goes from one size and place to the next, and from one opacity to the next. */
  ms?: { platz: number; deckung: number }
  style?: StyleProp<ViewStyle>
  onLayout?: ViewProps['onLayout']
  children?: ReactNode
}

export const AUFTRITT_MS = 180

/** A box that moves beside the app's own thread. */
export const Gleitend = ({ auftritt, ms, style, onLayout, children }: GleitendProps) => (
  <Animated.View onLayout={onLayout} style={[style, auftritt && AUFTRITTE[auftritt], ms && uebergang(ms)]}>
    {children}
  </Animated.View>
)

const lauf = { animationDuration: AUFTRITT_MS, animationTimingFunction: 'ease-out' } as const

const AUFTRITTE = {
  steigt: {
    ...lauf,
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 8 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
  },
  blendet: { ...lauf, animationName: { from: { opacity: 0 }, to: { opacity: 1 } } },
}

const uebergang = ({ platz, deckung }: { platz: number; deckung: number }) => ({
  transitionProperty: ['height' as const, 'marginBottom' as const, 'transform' as const, 'opacity' as const],
  transitionDuration: [platz, platz, platz, deckung],
  transitionTimingFunction: 'ease-out' as const,
})
