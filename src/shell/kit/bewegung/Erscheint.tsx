import { type ReactNode, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Gleitend } from '@/platform/bewegung/Gleitend'
import { useStill } from '../../useStill'

interface Props {
  /** What was there before the member came stands still: only news of this moment come in. */
  neu?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Fades in and rises a little once it is mounted. What needs room among others belongs into a `Platz`. */
export function Erscheint({ neu = true, style, children }: Props) {
  const still = useStill()
  const [kommt] = useState(neu)
  return (
    <Gleitend auftritt={kommt ? (still ? 'blendet' : 'steigt') : undefined} style={style}>
      {children}
    </Gleitend>
  )
}
