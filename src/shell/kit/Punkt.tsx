import { StyleSheet, View } from 'react-native'
import { sg, useEinfach } from '../einfach/einfach'
import { F, R } from '../thema'
import { Schrift } from './Schrift'

/** How much waits, on the way to it. */
export function Punkt({ n = 0 }: { n?: number }) {
  const groesse = sg(20, useEinfach())
  if (!n) return null
  return (
    <View style={[stil.punkt, { minWidth: groesse, height: groesse, backgroundColor: F.rot }]}>
      <Schrift allowFontScaling={false} art="klein" staerke={700} farbe="#fff">
        {n > 9 ? '9+' : n}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  punkt: {
    paddingHorizontal: 5,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
