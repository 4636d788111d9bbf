import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { adresse } from '@/shell/daten/adresse'
import { aufKarte, type KartenAnsicht } from '../ansicht/ansicht'
import { kachelnMitRand } from '../ansicht/kacheln'
import type { Kamera } from '../ansicht/kamera'
import { KACHEL } from '../ansicht/projektion'
import type { Wolke } from '../typen'
import { kachelWeg, useEbene } from './ebene'
import { Kachel } from './Kachel'

interface Props {
  kamera: SharedValue<Kamera>
  ansicht: KartenAnsicht
  wolken: readonly Wolke[]
}

/** The tiles of one level. Each keeps its place in the layer, which moves as a whole: a new view moves nothing. */
export function Kachelschicht({ kamera, ansicht, wolken }: Props) {
  const { z, ox, oy, breite, hoehe } = ansicht
  const [ecke] = useState({ x: ox, y: oy })
  const { ebene } = useEbene()
  const lage = useAnimatedStyle(() => {
    const { x, y, z: jetzt } = kamera.get()
    const scale = 2 ** (jetzt - z)
    const welt = KACHEL * 2 ** z
    return {
      transform: [
        { translateX: breite / 2 + (ecke.x - x * welt) * scale },
        { translateY: hoehe / 2 + (ecke.y - y * welt) * scale },
        { scale },
      ],
    }
  })
  return (
    <Animated.View style={[stil.schicht, lage]}>
      {kachelnMitRand(ansicht).map(({ x, y, links, oben }) => (
        <Kachel
          // Beyond the date line the same tile comes again.
          key={`${ebene} ${Math.round((links + ox) / KACHEL)} ${y}`}
          uri={adresse(kachelWeg(ebene, z, x, y))}
          left={links + ox - ecke.x}
          top={oben + oy - ecke.y}
        />
      ))}
      {wolken.map((wolke) => {
        const { x, y } = aufKarte(ansicht, wolke)
        const seite = wolkenbreite(wolke, z)
        const left = x + ox - ecke.x - seite / 2
        const top = y + oy - ecke.y - seite / 2
        return (
          <View
            key={`${wolke.lat} ${wolke.lon}`}
            style={[stil.wolke, { left, top, width: seite, height: seite }]}
          >
            {SCHEIBEN.map(({ anteil, backgroundColor }) => (
              <View
                key={anteil}
                style={[stil.scheibe, scheibe(seite * anteil, seite), { backgroundColor }]}
              />
            ))}
          </View>
        )
      })}
    </Animated.View>
  )
}

/** About twice as wide as the square that it counts, and never a mere dot. */
const wolkenbreite = ({ stufe }: Wolke, z: number): number =>
  Math.max(70, Math.min(700, ((KACHEL * 2 ** z * 0.05) / 360) * 2.2)) * (0.8 + 0.1 * stufe)

const scheibe = (d: number, seite: number) => ({
  width: d,
  height: d,
  borderRadius: d / 2,
  left: (seite - d) / 2,
  top: (seite - d) / 2,
})

const SCHEIBEN = [
  { anteil: 1, backgroundColor: 'rgba(255,79,122,0.16)' },
  { anteil: 0.7, backgroundColor: 'rgba(255,79,122,0.22)' },
  { anteil: 0.42, backgroundColor: 'rgba(214,61,200,0.30)' },
  { anteil: 0.2, backgroundColor: 'rgba(139,61,255,0.36)' },
]

const stil = StyleSheet.create({
  // Without a size of its own it grows from its corner.
  schicht: { position: 'absolute', top: 0, left: 0, width: 0, height: 0, pointerEvents: 'none' },
  wolke: { position: 'absolute' },
  scheibe: { position: 'absolute' },
})
