import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { useGross } from '@/shell/useGross'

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

export function MusterWahl({ name, an, onPress, children }: Props) {
  const gross = useGross()
  const breit = useWindowDimensions().width > 600
  // Large names need the room of a third.
  const width = gross ? '33%' : breit ? '12.5%' : '25%'
  return (
    <Wahl rolle="radio" an={an} aria-label={name} onPress={onPress} style={[stil.wahl, { width }]}>
      {children}
      <Schrift art="klein" staerke={an ? 700 : 400} farbe={an ? 'milch' : 'nebel'} numberOfLines={1}>
        {name}
      </Schrift>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  muster: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ABSTAND.m },
  wahl: { alignItems: 'center', gap: ABSTAND.xs },
})
