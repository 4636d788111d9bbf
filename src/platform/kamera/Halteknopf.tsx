import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

export interface HalteknopfProps {
  label: string
  disabled?: boolean
  onDruck: () => void
  onLos: () => void
  /** It was pressed by a screen reader, which can't hold. */
  onTipp: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A button to hold, however far the finger wanders meanwhile. */
export const Halteknopf = ({ label, disabled, onDruck, onLos, onTipp, style, children }: HalteknopfProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    pressRetentionOffset={2000}
    onPressIn={onDruck}
    onPressOut={onLos}
    accessibilityActions={[{ name: 'activate' }]}
    onAccessibilityAction={onTipp}
    style={style}
  >
    {children}
  </Pressable>
)
