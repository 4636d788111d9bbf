import { View } from 'react-native'
import { linkImText } from './bedienung'
import type { LinkkarteProps } from './Linkkarte'

export const Linkkarte = ({ ziel, onLongPress: _, ...rest }: LinkkarteProps) => (
  <View {...linkImText(ziel)} {...rest} />
)
