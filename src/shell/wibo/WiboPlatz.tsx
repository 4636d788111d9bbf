import { use } from 'react'
import { View } from 'react-native'
import { RahmenCtx } from './rahmen'

/** At the end of what scrolls: its last line can be moved clear of Pimo. */
export function WiboPlatz() {
  const { platz } = use(RahmenCtx)
  return platz ? <View style={{ height: platz }} /> : null
}
