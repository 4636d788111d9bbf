import Ionicons from '@expo/vector-icons/Ionicons'
import type { ComponentProps } from 'react'

export type IconName = ComponentProps<typeof Ionicons>['name']

interface Props {
  name: IconName
  size: number
  color: string
}

/** A picture only: the text or label beside it speaks to the screen reader. */
export function Icon(props: Props) {
  return <Ionicons aria-hidden {...props} />
}
