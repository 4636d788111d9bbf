import { openBrowserAsync } from 'expo-web-browser'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

export interface LinkkarteProps {
  ziel: string
  /** A phone gives a long press on the card to the card alone, not to what is around it. */
  onLongPress?: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card that leads to a page of the web, which opens above the app. */
export const Linkkarte = ({ ziel, ...rest }: LinkkarteProps) => (
  <Pressable
    role="link"
    delayLongPress={300}
    onPress={() => openBrowserAsync(ziel).catch(() => undefined)}
    {...rest}
  />
)
