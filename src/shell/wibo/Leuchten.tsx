import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { useZeigen } from '../kit/seite/Rollraum'
import { F, R } from '../thema'
import { useStill } from '../useStill'

const PULS: Lauf = { ms: 1400, spuren: { opacity: { bei: [0, 0.5, 1], wert: [1, 0.35, 1] } } }

/** Until a screen that has just come has its places. */
const DA_MS = 400

/** The frame around what the guide's step is about, which moves clear of Pimo. */
export function Leuchten() {
  const kasten = useRef<ViewInstance>(null)
  const zeigen = useZeigen()
  useEffect(() => {
    const uhr = setTimeout(() => zeigen(kasten.current), DA_MS)
    return () => clearTimeout(uhr)
  }, [zeigen])
  return (
    <View ref={kasten} style={stil.um}>
      <Rand />
    </View>
  )
}

export function Rand() {
  const still = useStill()
  const rand = { borderColor: F.korall, boxShadow: `0 0 12px ${F.violett}b3` }
  return (
    <Bewegt fuellt lauf={still ? undefined : PULS}>
      <View style={[stil.rand, rand]} />
    </Bewegt>
  )
}

const stil = StyleSheet.create({
  um: { position: 'absolute', top: -6, right: -6, bottom: -6, left: -6, pointerEvents: 'none' },
  rand: { flex: 1, borderWidth: 2, borderRadius: R.mittel },
})
