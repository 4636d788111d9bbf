import { use } from 'react'
import { View } from 'react-native'
import { RahmenCtx } from './rahmen'

/** At the end of what scrolls: its last line can be moved clear of Pimo. */
export function WiboPlatz() {
  const rahmen = use(RahmenCtx)
  return rahmen ? <View style={{ height: rahmen.platz }} /> : null
}
