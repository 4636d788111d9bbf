import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'

/** Samples to choose one from. */
export const Muster = ({ name, children }: { name: string; children: ReactNode }) => (
  <View role="radiogroup" aria-label={name} style={stil.muster}>
    {children}
  </View>
)

interface Props {
  name: string
  an: boolean
  onPress: () => void
  children: ReactNode
}

export const MusterWahl = ({ name, an, onPress, children }: Props) => (
  <Wahl rolle="radio" an={an} aria-label={name} onPress={onPress} style={stil.wahl}>
    {children}
    <Schrift art="klein" staerke={an ? 700 : 400} farbe={an ? 'milch' : 'nebel'} numberOfLines={1}>
      {name}
    </Schrift>
  </Wahl>
)

const stil = StyleSheet.create({
  // Four stand side by side on a narrow phone.
  muster: { flexDirection: 'row', flexWrap: 'wrap', columnGap: ABSTAND.s, rowGap: ABSTAND.m },
  wahl: { alignItems: 'center', gap: ABSTAND.xs, width: 64 },
})
