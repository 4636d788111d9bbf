import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  onZu: () => void
  style?: StyleProp<ViewStyle>
}

/** The room beside something that a tap there closes. No button: who can't tap has the back key or Escape. */
export const Daneben = ({ onZu, style = StyleSheet.absoluteFill }: Props) => (
  <View testID="hintergrund" style={style} onStartShouldSetResponder={() => true} onResponderRelease={onZu} />
)
