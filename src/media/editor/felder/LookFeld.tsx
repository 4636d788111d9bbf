import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { F } from '@/shell/thema'
import type { Kreativ, Wahl } from '../../kreativ/typen'
import { LookEbene } from '../../overlay/LookEbene'
import { Streifen } from '../Streifen'

interface Props {
  looks: readonly Wahl[]
  k: Kreativ
  /** The photo to try them on; a video has none at hand. */
  bild?: string
  filter: string
  onWahl: (filter: string) => void
}

export const LookFeld = ({ looks, k, bild, filter, onWahl }: Props) => (
  <Streifen>
    {looks.map(({ id, name }) => (
      <Tippflaeche
        key={id}
        role="button"
        aria-pressed={id === filter}
        onPress={() => onWahl(id)}
        style={stil.kachel}
      >
        <View style={[stil.probe, { borderColor: id === filter ? F.korall : 'transparent' }]}>
          {bild ? (
            <Image source={bild} accessibilityLabel="" style={StyleSheet.absoluteFill} />
          ) : (
            <LinearGradient colors={['#7ec8ff', '#ffd9a0', '#6da46b']} style={StyleSheet.absoluteFill} />
          )}
          <LookEbene filter={id} k={k} />
        </View>
        <Schrift art="leiste" farbe="#ffffff">
          {name}
        </Schrift>
      </Tippflaeche>
    ))}
  </Streifen>
)

const stil = StyleSheet.create({
  kachel: { alignItems: 'center', gap: 4 },
  probe: { width: 54, height: 54, overflow: 'hidden', borderWidth: 2, borderRadius: 12 },
})
