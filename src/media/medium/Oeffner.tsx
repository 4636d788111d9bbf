import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  /** Missing where there is nothing to open. */
  onOeffnen?: () => void
  /** What a long press does on the message around it. */
  onLongPress?: () => void
  style: ViewStyle
  children: ReactNode
}

/** Opens what a message keeps closed. Once it can't, it is no button: a disabled one would swallow the long press. */
export const Oeffner = ({ onOeffnen, onLongPress, style, children }: Props) =>
  onOeffnen ? (
    <Pressable
      role="button"
      onPress={onOeffnen}
      delayLongPress={300}
      onLongPress={onLongPress}
      style={({ pressed }) => [style, pressed && stil.gedrueckt]}
    >
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  )

const stil = StyleSheet.create({ gedrueckt: { opacity: 0.7 } })
