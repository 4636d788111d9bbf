import { StyleSheet, Text, View } from 'react-native'
import { F } from '../thema'
import { Verlauf } from './Verlauf'

/** Progress as a level that rises behind a disc, so that only its rim shows it. */
export function Ring({ prozent, groesse = 64 }: { prozent: number; groesse?: number }) {
  const fuellung = Math.min(100, Math.max(4, prozent))
  return (
    <View style={[stil.mitte, kreis(groesse), { backgroundColor: F.pflaumeHell }]}>
      <View style={[stil.fuellung, { height: `${fuellung}%` }]}>
        <Verlauf richtung="aufwaerts" />
      </View>
      <View style={[stil.mitte, kreis(groesse - 12), { backgroundColor: F.pflaume }]}>
        <Text style={[stil.zahl, { color: F.milch, fontSize: groesse / 4 }]}>{prozent}%</Text>
      </View>
    </View>
  )
}

const kreis = (groesse: number) => ({ width: groesse, height: groesse, borderRadius: groesse / 2 })

const stil = StyleSheet.create({
  mitte: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fuellung: { position: 'absolute', left: 0, right: 0, bottom: 0, opacity: 0.9 },
  zahl: { fontWeight: '800' },
})
