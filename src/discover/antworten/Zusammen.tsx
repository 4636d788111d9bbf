import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useStill } from '@/shell/useStill'
import { PersonFoto } from '../PersonFoto'
import type { Vorschlag } from '../typen'
import { useMeinBild } from '../useMeinBild'

const MS = 350

/** How far apart the two begin. */
const WEIT = 56

/** Two faces that come together, on the brand's colours. */
export function Zusammen({ person, titel }: { person: Vorschlag; titel: string }) {
  const { token } = useKonto()
  const meins = useMeinBild()
  const still = useStill()
  const abstand = useSharedValue(still ? 0 : WEIT)
  useEffect(() => {
    abstand.set(withTiming(0, { duration: MS, easing: Easing.out(Easing.back(1.6)) }))
  }, [abstand])
  const links = useAnimatedStyle(() => ({ transform: [{ translateX: -abstand.get() }] }))
  const rechts = useAnimatedStyle(() => ({ transform: [{ translateX: abstand.get() }] }))

  return (
    <View style={stil.grund}>
      <Farbverlauf eckig />
      <View aria-hidden style={stil.beide}>
        <Animated.View style={[stil.kreis, { backgroundColor: F.pflaume }, links]}>
          {/* In sight until the picture is there. */}
          <Schrift staerke={700}>{t('app.du', 'Du')}</Schrift>
          {meins && <Schutzbild quelle={bildQuelle(meins, token)} style={StyleSheet.absoluteFill} />}
        </Animated.View>
        <Animated.View style={[stil.kreis, stil.andere, { backgroundColor: F.pflaume }, rechts]}>
          <PersonFoto uid={person.user_id} foto={person.fotos[0]} style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
      <Schrift role="heading" art="titel" farbe="#fff" style={stil.titel}>
        {titel}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  grund: { alignItems: 'center', gap: ABSTAND.l, padding: ABSTAND.xl, overflow: 'hidden' },
  beide: { flexDirection: 'row' },
  kreis: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: '#fff',
    borderRadius: 56,
    overflow: 'hidden',
  },
  andere: { marginLeft: -ABSTAND.xl },
  titel: { textAlign: 'center' },
})
