import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { BildProps } from './Bild'

/** The browser's own element: the library for phones would weigh more than the inbox, for the same picture. */
export const Bild = ({ source, ganz, weich, label, onDa, onFehler, style }: BildProps) => (
  <View style={[stil.rahmen, style as StyleProp<ViewStyle>]}>
    {source ? (
      <img
        key={source.uri}
        src={source.uri}
        alt={label}
        // Else a mouse would drag the picture instead of the card that it is on.
        draggable={false}
        onLoad={onDa}
        onError={onFehler}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: ganz ? 'contain' : 'cover',
          filter: weich ? `blur(${weich}px)` : undefined,
        }}
      />
    ) : null}
  </View>
)

const stil = StyleSheet.create({ rahmen: { overflow: 'hidden' } })
