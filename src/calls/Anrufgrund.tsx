import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** A call looks alike in every theme: it may begin in the dark, at the ear. */
const FARBEN = ['#2b1140', '#160a1c', '#0c0511'] as const

export const Anrufgrund = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <LinearGradient colors={FARBEN} style={[stil.grund, style]}>
    {children}
  </LinearGradient>
)

const stil = StyleSheet.create({ grund: { flex: 1 } })
