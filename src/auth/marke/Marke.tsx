import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'

/** Below this height the form needs the room. */
const NIEDRIG = 700

/** The app's icon and name. */
export function Marke() {
  const niedrig = useWindowDimensions().height < NIEDRIG
  return (
    <View style={[stil.marke, niedrig && stil.nebeneinander]}>
      <Image
        source={require('../../../assets/icon-klein.png')}
        style={niedrig ? stil.iconKlein : stil.icon}
        alt=""
      />
      <Schrift art={niedrig ? 'blatt' : 'titel'} style={stil.name}>
        VELUN
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  marke: { alignItems: 'center', gap: ABSTAND.s, marginBottom: ABSTAND.xs },
  nebeneinander: { flexDirection: 'row', justifyContent: 'center', gap: ABSTAND.m },
  icon: { width: 84, height: 84, borderRadius: 20 },
  iconKlein: { width: 40, height: 40, borderRadius: 10 },
  name: { letterSpacing: 8, marginRight: -8 },
})
