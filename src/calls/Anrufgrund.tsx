import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** A call looks alike in every theme: it may begin in the dark, at the ear. */
const FARBEN = ['#2b1140', '#160a1c', '#0c0511'] as const

interface Props {
  /** The ground of a screen; without it that of something above one. */
  role?: 'main'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const Anrufgrund = ({ role, style, children }: Props) => (
  <LinearGradient role={role} colors={FARBEN} style={[stil.grund, style]}>
    {children}
  </LinearGradient>
)

const stil = StyleSheet.create({ grund: { flex: 1 } })
