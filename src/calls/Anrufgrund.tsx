import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, type ViewProps } from 'react-native'

/** A call looks alike in every theme: it may begin in the dark, at the ear. */
const FARBEN = ['#2b1140', '#160a1c', '#0c0511'] as const

/** With the role "main" it is the ground of a screen; without it that of something above one. */
export const Anrufgrund = ({ style, ...rest }: ViewProps) => (
  <LinearGradient {...rest} colors={FARBEN} style={[stil.grund, style]} />
)

const stil = StyleSheet.create({ grund: { flex: 1 } })
