import type { StyleProp, ViewStyle } from 'react-native'
import { technik } from './technik'

interface Props {
  strom: MediaStream
  /** As a mirror, which is how people know themselves. */
  gespiegelt?: boolean
  ganz?: boolean
  /** It lies on another one. */
  vorn?: boolean
  style?: StyleProp<ViewStyle>
}

/** The moving picture of a call, without its sound. */
export function Anrufbild({ strom, gespiegelt, ganz, vorn, style }: Props) {
  const Bild = technik()?.RTCView
  return Bild ? (
    <Bild
      streamURL={(strom as unknown as { toURL: () => string }).toURL()}
      mirror={gespiegelt}
      objectFit={ganz ? 'contain' : 'cover'}
      zOrder={vorn ? 1 : 0}
      style={style}
    />
  ) : null
}

/** Phones play what arrives by themselves. */
export const Anrufton = (_: { strom: MediaStream }) => null
