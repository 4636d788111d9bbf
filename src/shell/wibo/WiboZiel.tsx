import { lazy, type ReactNode, Suspense } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useZiel } from './rahmen'

const Leuchten = lazy(async () => ({ default: (await import('./Leuchten')).Leuchten }))

interface Props {
  /** By which the steps name it. */
  id: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Something that a step of the guide may be about, and that then has a frame. */
export function WiboZiel({ id, style, children }: Props) {
  const aktiv = useZiel(id)
  return (
    <View testID={`wibo-${id}`} style={style}>
      {children}
      {aktiv ? (
        <Suspense>
          <Leuchten />
        </Suspense>
      ) : null}
    </View>
  )
}
