import { type ReactNode, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { useZeigen } from '@/shell/kit/seite/Rollraum'
import { ABSTAND } from '@/shell/masse'

interface Props {
  titel: string
  /** The member came for somebody in here: the page scrolls to them, once. */
  gesucht?: boolean
  children: ReactNode
}

/** People of one kind. */
export function Personenkarte({ titel, gesucht, children }: Props) {
  const karte = useRef<ViewInstance>(null)
  const gezeigt = useRef(false)
  const zeigen = useZeigen()

  function springen() {
    if (!gesucht || gezeigt.current) return
    gezeigt.current = true
    zeigen(karte.current)
  }

  return (
    <View ref={karte} onLayout={springen}>
      <Karte titel={titel} style={stil.karte}>
        <View style={stil.leute}>{children}</View>
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({ karte: { gap: ABSTAND.l }, leute: { gap: ABSTAND.xl } })
