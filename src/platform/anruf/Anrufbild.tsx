import type { StyleProp, ViewStyle } from 'react-native'
import { RTCView } from 'react-native-webrtc'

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
export const Anrufbild = ({ strom, gespiegelt, ganz, vorn, style }: Props) => (
  <RTCView
    streamURL={(strom as unknown as { toURL: () => string }).toURL()}
    mirror={gespiegelt}
    objectFit={ganz ? 'contain' : 'cover'}
    zOrder={vorn ? 1 : 0}
    style={style}
  />
)

/** Phones play what arrives by themselves. */
export const Anrufton = (_: { strom: MediaStream }) => null
