import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { useZeigen } from '../kit/seite/Rollraum'
import { F, R } from '../thema'
import { useStill } from '../useStill'
import { useZiel } from './useZiel'

const PULS: Lauf = { ms: 1400, spuren: { opacity: { bei: [0, 0.5, 1], wert: [1, 0.35, 1] } } }

/** Until a screen that has just come has its places. */
const DA_MS = 400

/** Frames a target while the step is about it. */
export const Zielrand = ({ id }: { id: string }) => (useZiel(id) ? <Leuchten /> : null)

/** What it is around moves clear of Pimo. */
function Leuchten() {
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
