import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { F, VERLAUF } from '../../thema'
import { Bildtext } from './Bildtext'

/** Progress as a level that rises behind a disc, so that only its rim shows it. */
export function Ring({ prozent, groesse = 64 }: { prozent: number; groesse?: number }) {
  const stand = Math.min(100, Math.max(4, prozent))
  return (
    <View style={[stil.kreis, kreis(groesse), { backgroundColor: F.pflaumeHell }]}>
      <LinearGradient
        colors={VERLAUF()}
        start={{ x: 0, y: 1 }}
        end={{ x: 0, y: 0 }}
        style={[stil.stand, { height: `${stand}%` }]}
      />
      <View style={[stil.kreis, kreis(groesse - 12), { backgroundColor: F.pflaume }]}>
        <Bildtext style={[stil.zahl, { color: F.milch, fontSize: groesse / 4 }]}>{prozent}%</Bildtext>
      </View>
    </View>
  )
}

const kreis = (groesse: number) => ({ width: groesse, height: groesse, borderRadius: groesse / 2 })

const stil = StyleSheet.create({
  kreis: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  stand: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0.9 },
  zahl: { fontWeight: '800' },
})
