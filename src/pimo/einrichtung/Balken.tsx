import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { F, R } from '@/shell/thema'

/** How far something is, in percent. The words beside it say the same. */
export const Balken = ({ prozent }: { prozent: number }) => (
  <View aria-hidden style={[stil.bahn, { backgroundColor: F.pflaumeHell }]}>
    <View style={[stil.stand, { width: `${prozent}%` }]}>
      <Farbverlauf />
    </View>
  </View>
)

const stil = StyleSheet.create({
  bahn: { height: 6, borderRadius: R.pille, overflow: 'hidden' },
  stand: { height: 6 },
})
