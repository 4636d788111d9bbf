import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { VERLAUF } from '../thema'

const RICHTUNG = {
  schraeg: { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } },
  abwaerts: { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } },
  aufwaerts: { start: { x: 0, y: 1 }, end: { x: 0, y: 0 } },
}

/** The brand gradient as the ground of the shape that holds it; the shape cuts it (`overflow: 'hidden'`). */
export function Verlauf({ richtung = 'schraeg' }: { richtung?: keyof typeof RICHTUNG }) {
  return <LinearGradient colors={VERLAUF()} {...RICHTUNG[richtung]} style={StyleSheet.absoluteFill} />
}
