/*
 * Stacks a picture and a word in the middle, without props or state.
 */
import { Image } from 'expo-image'
import { StyleSheet, Text, View } from 'react-native'
import { F } from '@/shell/thema'

/** The app's icon and name. */
export function Marke() {
  return (
    <View style={stil.marke}>
      <Image source={require('../../../assets/icon-klein.png')} style={stil.icon} alt="" />
      <Text style={[stil.name, { color: F.milch }]}>VELUN</Text>
    </View>
  )
}

/**
 * Letter spacing also follows the last letter; the margin of -8 takes those 8 points back, so the
 * name stands centred.
 */
const stil = StyleSheet.create({
  marke: { alignItems: 'center', gap: 8, marginBottom: 6 },
  icon: { width: 84, height: 84, borderRadius: 20 },
  name: { fontSize: 30, fontWeight: '800', letterSpacing: 8, marginRight: -8 },
})
