import { StyleSheet, View } from 'react-native'

/** Lines at the thirds of the picture. */
export const Raster = () => (
  <View style={stil.raster}>
    {(['33.3%', '66.6%'] as const).map((wo) => (
      <View key={wo} style={StyleSheet.absoluteFill}>
        <View style={[stil.linie, { left: wo, top: 0, bottom: 0, width: 1 }]} />
        <View style={[stil.linie, { top: wo, left: 0, right: 0, height: 1 }]} />
      </View>
    ))}
  </View>
)

const stil = StyleSheet.create({
  raster: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  linie: { position: 'absolute', backgroundColor: 'rgba(255,255,255,.5)' },
})
