import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { F } from '@/shell/thema'

/** A soft glow behind the top of a screen. */
export function Schein() {
  return <LinearGradient colors={[`${F.korall}38`, `${F.violett}14`, `${F.nacht}00`]} style={stil.schein} />
}

const stil = StyleSheet.create({
  schein: { position: 'absolute', top: 0, left: 0, right: 0, height: 320 },
})
