import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tastaturHoeren } from '@/platform/tastatur'
import { tastaturPlatz } from './tastaturPlatz'

interface Props {
  children: ReactNode
  style?: StyleProp<ViewStyle>
  /** The keyboard has opened or the room above it has changed: time to scroll to the end. */
  onOffen?: () => void
  /** Distance to the bottom edge of the screen; the safe area's by default. */
  unten?: number
}

/** Keeps its content above the on-screen keyboard. */
export function TastaturRaum({ children, style, onOffen, unten }: Props) {
  const rand = useSafeAreaInsets().bottom
  const [tastatur, setTastatur] = useState(0)
  const platz = tastaturPlatz(tastatur, rand, unten ?? rand)
  const offen = platz > 0

  // Counts what moves the content: the keyboard, and changes of the container's own size.
  const [bewegungen, setBewegungen] = useState(0)
  const bewegt = useCallback(() => setBewegungen((zahl) => zahl + 1), [])

  useEffect(
    () =>
      tastaturHoeren((hoehe) => {
        setTastatur(hoehe)
        bewegt()
      }),
    [bewegt],
  )

  const melden = useEffectEvent(() => onOffen?.())
  useEffect(() => {
    if (!offen || !bewegungen) return
    const uhr = setTimeout(melden, 60)
    return () => clearTimeout(uhr)
  }, [offen, bewegungen])

  return (
    <View onLayout={offen ? bewegt : undefined} style={[stil.raum, style, { paddingBottom: platz }]}>
      {children}
    </View>
  )
}

const stil = StyleSheet.create({ raum: { flex: 1 } })
