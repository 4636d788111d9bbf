import { type ReactNode, use } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { RahmenCtx } from './rahmen'

interface Props {
  /** By which the steps name it. */
  id: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Something that a step of the guide may be about, and that then has a frame. */
export function WiboZiel({ id, style, children }: Props) {
  const rahmen = use(RahmenCtx)
  return (
    <View testID={`wibo-${id}`} style={style}>
      {children}
      {rahmen ? <rahmen.Zielrand id={id} /> : null}
    </View>
  )
}
