import { StyleSheet, View } from 'react-native'
import { schriftAuf } from '../aussehen/kontrast'
import { F, R } from '../thema'
import { Schrift } from './Schrift'

export function Badge({ text, farbe = F.minze }: { text: string; farbe?: string }) {
  return (
    <View style={[stil.badge, { backgroundColor: farbe }]}>
      <Schrift art="klein" staerke={700} farbe={schriftAuf(farbe) as `#${string}`}>
        {text}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  badge: { alignSelf: 'flex-start', paddingVertical: 3, paddingHorizontal: 9, borderRadius: R.pille },
})
