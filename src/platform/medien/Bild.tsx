import { Image, type ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'

export interface BildProps {
  source?: { uri: string }
  /** Which picture it is, for a place that shows one after the other. */
  schluessel?: string
  /** No cache gets it. */
  einmal?: boolean
  /** Seen whole instead of cropped to its place. */
  ganz?: boolean
  /** Radius of a blur. */
  weich: number
  label: string
  onDa?: () => void
  onFehler?: () => void
  style?: StyleProp<ImageStyle>
}

export const Bild = ({
  source,
  schluessel,
  einmal,
  ganz,
  weich,
  label,
  onDa,
  onFehler,
  style,
}: BildProps) => (
  <Image
    source={source}
    recyclingKey={schluessel}
    cachePolicy={einmal ? 'none' : 'disk'}
    contentFit={ganz ? 'contain' : 'cover'}
    blurRadius={weich}
    accessibilityLabel={label}
    onDisplay={onDa}
    onError={onFehler}
    style={style}
  />
)
