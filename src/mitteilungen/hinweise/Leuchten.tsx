import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bewegt, type Lauf } from '@/platform/bewegung/Bewegt'
import { F, R } from '@/shell/thema'
import { useStill } from '@/shell/useStill'

const lauf = (spuren: Lauf['spuren']): Lauf => ({ ms: 1400, spuren })
const hin = (von: number, nach: number) => ({ bei: [0, 0.5, 1], wert: [von, nach, von] })

const PULS = lauf({ scale: hin(1, 1.04) })
const GLUT = lauf({ opacity: hin(0.25, 0.7), scale: hin(1, 1.06) })

/** Makes a button pulse, where the member allows movement. */
export function Leuchten({ children }: { children: ReactNode }) {
  const still = useStill()
  return (
    <View style={stil.raum}>
      <View aria-hidden style={stil.hinten}>
        <Bewegt lauf={still ? undefined : GLUT} style={[stil.glut, { backgroundColor: F.korall }]}>
          {null}
        </Bewegt>
      </View>
      <Bewegt lauf={still ? undefined : PULS}>{children}</Bewegt>
    </View>
  )
}

const stil = StyleSheet.create({
  // The glow must not touch what stands above.
  raum: { marginTop: 6 },
  hinten: { position: 'absolute', inset: -5, pointerEvents: 'none' },
  glut: { width: '100%', height: '100%', minHeight: 54, borderRadius: R.pille, opacity: 0.35 },
})
