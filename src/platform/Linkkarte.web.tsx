import { View } from 'react-native'
import type { LinkkarteProps } from './Linkkarte'
import { linkImText } from './link'

export const Linkkarte = ({ ziel, onLongPress: _, ...rest }: LinkkarteProps) => (
  <View {...linkImText(ziel)} {...rest} />
)
