import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NATIVER_TREIBER } from '@/platform/bewegung/nativerTreiber'
import { useEinfach } from '../../einfach/einfach'
import { ABSTAND, RAND } from '../../masse'
import { t } from '../../texte'
import { F } from '../../thema'
import { useStill } from '../../useStill'
import { Hinweis } from '../Hinweis'
import { Rundknopf } from '../Rundknopf'
import { Schrift } from '../Schrift'
import { TastaturRaum } from '../seite/TastaturRaum'
import { BlattRand } from './Blattrolle'
import { Daneben } from './Daneben'
import { Schicht } from './Schicht'

interface Props {
  offen: boolean
  /** Without one the panel has no head: a tap beside it closes. */
  titel?: string
  /** Tells the screen reader what a panel without a head is. */
  name?: string
  onClose: () => void
  children?: ReactNode
  unter?: string
  hoch?: boolean
  /** The main button: it stays in place below what scrolls. */
  fuss?: ReactNode
  /** Why the main button has failed; stands above it. */
  fehler?: string
}

/** On a wide screen a sheet stays a sheet. */
export const BLATT_BREITE = 560

/**
 * A panel from the bottom edge. It never closes itself: `onClose` asks the screen to set `offen` to false.
 * Its children live from one opening to the next closing.
 */
export function Blatt({ offen, titel, name = titel, unter, onClose, hoch, fuss, fehler, children }: Props) {
  const fenster = useWindowDimensions().height
  const translateY = useFeder(offen, fenster)
  // The panel reaches behind the system's navigation area, its last button must not.
  const rand = Math.max(24, useSafeAreaInsets().bottom + 8)
  const zu = useEinfach() ? 44 : 34
  const masse = { maxHeight: fenster * (hoch ? 0.88 : 0.72), paddingBottom: rand }
  return (
    <Schicht offen={offen} name={name} onZu={onClose}>
      <View style={stil.schicht}>
        <TastaturRaum unten={0} style={stil.raum}>
          <Animated.View
            style={[stil.blatt, masse, { backgroundColor: F.pflaume, transform: [{ translateY }] }]}
          >
            <View style={[stil.griff, { backgroundColor: F.linie }]} />
            {titel && (
              <View style={stil.kopf}>
                <View style={[stil.text, { minHeight: zu }]}>
                  <Schrift role="heading" aria-level={2} art="blatt">
                    {titel}
                  </Schrift>
                  {unter && (
                    <Schrift groesse={13} farbe="nebel">
                      {unter}
                    </Schrift>
                  )}
                </View>
                <Rundknopf
                  icon="close"
                  label={t('g.schliessen', 'Schliessen')}
                  groesse={zu}
                  onPress={onClose}
                />
              </View>
            )}
            <BlattRand value={fuss ? ABSTAND.m : rand}>{offen && children}</BlattRand>
            {fuss ? (
              <View style={stil.fuss}>
                {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
                {fuss}
              </View>
            ) : null}
            <View style={[stil.boden, { backgroundColor: F.pflaume }]} />
          </Animated.View>
        </TastaturRaum>
        {/* Last, so that keyboard focus starts in the panel. */}
        <Daneben onZu={onClose} style={stil.hintergrund} />
      </View>
    </Schicht>
  )
}

/**
 * The panel's way down from its place: springs from the window's height to none each time `offen` turns true. Whoever
 * wants less movement sees it at its place at once.
 */
function useFeder(offen: boolean, fenster: number) {
  const still = useStill()
  const [anteil] = useState(() => new Animated.Value(1))
  useEffect(() => {
    if (!offen || still) return
    const feder = Animated.spring(anteil, {
      toValue: 0,
      damping: 22,
      stiffness: 220,
      mass: 1,
      useNativeDriver: NATIVER_TREIBER,
    })
    feder.start()
    return () => {
      feder.stop()
      anteil.setValue(1)
    }
  }, [offen, still, anteil])
  if (still) return offen ? 0 : fenster
  return anteil.interpolate({ inputRange: [0, 1], outputRange: [0, fenster] })
}

const stil = StyleSheet.create({
  schicht: {
    flex: 1,
    flexDirection: 'column-reverse',
    overflow: 'hidden',
    backgroundColor: 'rgba(10,4,14,.72)',
  },
  hintergrund: { flex: 1 },
  // As high as its content, yet never higher than the screen leaves room for.
  raum: { flex: -1, width: '100%', maxWidth: BLATT_BREITE, alignSelf: 'center' },
  blatt: {
    flexShrink: 1,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    borderTopWidth: 1,
    borderTopColor: 'rgba(255,255,255,.08)',
  },
  griff: { alignSelf: 'center', width: 42, height: 5, marginTop: 10, borderRadius: 3 },
  kopf: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 8,
  },
  // As high as the button beside it, which stays by the title when more lines follow.
  text: { flex: 1, gap: 2, justifyContent: 'center' },
  fuss: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.m },
  // The spring swings beyond its place: without this the dimmed screen would flash below the panel.
  boden: { position: 'absolute', top: '100%', left: 0, right: 0, height: 80, marginTop: -1 },
})
