import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schrift } from '@/shell/kit/Schrift'
import { R } from '@/shell/thema'

interface Props {
  /** On the gradient, for what stands out. */
  bunt?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A few words that can be read on any picture. */
export const Kartenpille = ({ bunt, style, children }: Props) => (
  <View style={[stil.pille, style]}>
    {bunt && <Farbverlauf />}
    <Schrift art="klein" staerke={600} farbe="#fff" numberOfLines={1}>
      {children}
    </Schrift>
  </View>
)

const stil = StyleSheet.create({
  pille: {
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: R.pille,
    overflow: 'hidden',
    backgroundColor: 'rgba(22,10,28,.72)',
  },
})
