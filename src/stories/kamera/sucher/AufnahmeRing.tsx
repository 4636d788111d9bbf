import { StyleSheet, View } from 'react-native'
import { F } from '@/shell/thema'

const PUNKTE = 60
const PUNKT = 7

interface Props {
  /** How much of the longest film is there, from 0 to 1. */
  anteil: number
  groesse: number
}

/** Dots around the shutter, which light up clockwise while it films. */
export function AufnahmeRing({ anteil, groesse }: Props) {
  const mitte = (groesse - PUNKT) / 2
  const radius = groesse / 2 - 4
  return (
    <View aria-hidden style={[stil.ring, { width: groesse, height: groesse }]}>
      {Array.from({ length: PUNKTE }, (_, i) => {
        const winkel = (i / PUNKTE) * 2 * Math.PI
        const ort = { left: mitte + radius * Math.sin(winkel), top: mitte - radius * Math.cos(winkel) }
        const an = i < PUNKTE * anteil
        return (
          <View
            key={`${winkel}`}
            style={[stil.punkt, ort, { backgroundColor: an ? F.korall : 'rgba(255,255,255,.25)' }]}
          />
        )
      })}
    </View>
  )
}

const stil = StyleSheet.create({
  ring: { position: 'absolute', pointerEvents: 'none' },
  punkt: { position: 'absolute', width: PUNKT, height: PUNKT, borderRadius: PUNKT / 2 },
})
