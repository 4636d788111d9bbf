import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { R, VERLAUF } from '../../thema'

interface Props {
  /** Width of the shape's own border, which the gradient covers too: on and off take the same room. */
  rand?: number
  abwaerts?: boolean
  /** Fills a box with corners. */
  eckig?: boolean
}

/** The brand gradient as the ground of the pill or circle that holds it. */
export function Farbverlauf({ rand = 0, abwaerts, eckig }: Props) {
  const flaeche = { top: -rand, right: -rand, bottom: -rand, left: -rand }
  return (
    <LinearGradient
      colors={VERLAUF()}
      start={{ x: 0, y: 0 }}
      end={{ x: abwaerts ? 0 : 1, y: 1 }}
      style={[stil.verlauf, flaeche, eckig && stil.eckig]}
    />
  )
}

const stil = StyleSheet.create({
  verlauf: { position: 'absolute', borderRadius: R.pille },
  eckig: { borderRadius: 0 },
})
