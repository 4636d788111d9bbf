/*
 * Fills its parent with the photo, slightly darkened, or else with a gradient of two colours, or
 * else with nothing.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { useKonto } from '@/shell/konto/KontoProvider'
import type { Wirksam } from '@/shell/typen'

/** What lies behind the messages, over all of its parent. */
export function ChatHintergrund({ w }: { w?: Wirksam | null }) {
  const { token } = useKonto()
  // `mehr` catches a third value: only exactly two colours make a gradient, while none, one or
  // three draw nothing. A photo is checked first and wins over them.
  const [oben, unten, ...mehr] = w?.hintergrund_werte ?? []
  if (w?.bild_url) {
    return (
      <View aria-hidden style={stil.flaeche}>
        <Schutzbild quelle={bildQuelle(w.bild_url, token)} style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, stil.schleier]} />
      </View>
    )
  }
  if (!oben || !unten || mehr.length) return null
  return <LinearGradient colors={[oben, unten]} style={stil.flaeche} />
}

/**
 * `pointerEvents: 'none'` lets touches through to whatever shares the space.
 */
const stil = StyleSheet.create({
  flaeche: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  schleier: { backgroundColor: 'rgba(0,0,0,.12)' },
})
