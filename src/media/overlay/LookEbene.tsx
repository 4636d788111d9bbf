import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { Kreativ } from '../kreativ/typen'
import { TOENE } from './toene'

interface Props {
  filter?: string
  verlauf?: string
  k: Kreativ
  /** Where the picture lies, unless it fills the box. */
  lage?: ViewStyle
}

/**
 * The colours that a look and a gradient lay over a picture. They stand beside it in the same box, as they blend with
 * what lies below them there.
 */
export function LookEbene({ filter = '', verlauf = '', k, lage }: Props) {
  const look = k.alle.looks[filter]
  const ton = TOENE[filter]
  const farben = k.alle.verlaeufe[verlauf]?.farben ?? []
  const [erste, zweite = erste, ...weitere] = farben
  return (
    <>
      {look?.map(({ farbe, deckkraft, modus }, i) => (
        <View
          key={i}
          style={[
            stil.ebene,
            lage,
            { backgroundColor: farbe, opacity: deckkraft, mixBlendMode: modus as ViewStyle['mixBlendMode'] },
          ]}
        />
      ))}
      {!look && ton && ton !== 'transparent' ? (
        <View style={[stil.ebene, lage, { backgroundColor: ton }]} />
      ) : null}
      {erste && zweite ? (
        <LinearGradient colors={[erste, zweite, ...weitere]} style={[stil.ebene, lage]} />
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({ ebene: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
