import { lazy, type ReactNode, Suspense, use, useEffect } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { RahmenCtx } from './rahmen'

const Leuchten = lazy(async () => ({ default: (await import('./Leuchten')).Leuchten }))

interface Props {
  /** By which the steps name it. */
  id: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Something that a step of the guide may be about, and that then has a frame. */
export function WiboZiel({ id, style, children }: Props) {
  const { aktiv, melden } = use(RahmenCtx)
  useEffect(() => {
    melden(id, true)
    return () => melden(id, false)
  }, [id, melden])
  return (
    <View testID={`wibo-${id}`} style={style}>
      {children}
      {aktiv === id ? (
        <Suspense>
          <Leuchten />
        </Suspense>
      ) : null}
    </View>
  )
}
