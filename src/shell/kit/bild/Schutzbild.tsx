import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { Bild } from '@/platform/medien/Bild'
import { type Quelle, useGeschuetzt } from '@/platform/medien/geschuetzt'

interface Props {
  /** From `bildQuelle`; without one the place stays empty. */
  quelle?: Quelle
  /** Cropped to fill its place unless it shall be seen whole. */
  ganz?: boolean
  /** Radius of a blur. */
  weich?: number
  /** What it shows, for the screen reader; empty where that stands beside it. */
  label?: string
  /** It is shown now and never again: no cache gets it. */
  einmal?: boolean
  onDa?: () => void
  onFehler?: () => void
  style?: StyleProp<ImageStyle>
}

/**
 * Every picture that the back end serves to members alone. It fetches the bytes with the sign-in, which goes nowhere
 * else, and keeps them for as long as they may be shown again.
 */
export function Schutzbild(props: Props) {
  const { quelle, ganz, weich = 0, label = '', einmal, onDa, onFehler, style } = props
  const source = useGeschuetzt(quelle, { einmal, onFehler })
  return (
    <Bild
      source={source}
      // In a list that reuses its rows, the picture before must not show until this one is there.
      schluessel={quelle?.uri}
      {...{ einmal, ganz, weich, label, onDa, onFehler, style }}
    />
  )
}
