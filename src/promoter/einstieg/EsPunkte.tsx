import { StyleSheet, View } from 'react-native'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'
import type { EinstiegStand } from '../typen'

/** How much of the way in is done, a dash a step. */
export const EsPunkte = ({ st }: { st: Pick<EinstiegStand, 'schritte'> }) => (
  <View aria-hidden style={stil.reihe}>
    {st.schritte
      .filter(({ optional }) => !optional)
      .map(({ schritt, erledigt }) => (
        <View key={schritt} style={[stil.strich, { backgroundColor: erledigt ? F.korall : F.pflaumeHell }]} />
      ))}
  </View>
)

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', justifyContent: 'center', gap: ABSTAND.xs },
  strich: { width: 22, height: 4, borderRadius: R.pille },
})
