import { type ReactNode, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import type { GewaehltesMedium } from '@/media/senden/gewaehlt'
import { Sucherbild } from '@/platform/kamera/Sucherbild'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { Ausloeserknopf } from './Ausloeserknopf'
import { Fussleiste } from './Fussleiste'
import { type Wisch, wischVon } from './gesten'
import { Raster } from './Raster'
import { SCHATTEN } from './schatten'
import { useGestenhinweis } from './useGestenhinweis'
import { useSucher } from './useSucher'
import { useVergangen } from './useVergangen'
import { ANFANG, Werkzeugspalte } from './Werkzeugspalte'

interface Props {
  /** The longest film, in seconds. */
  videoMax: number
  onFertig: (aufnahme: GewaehltesMedium) => void
  onGalerie?: () => void
  onZu: () => void
  onFehler: (text: string) => void
  onLinsen?: () => void
  onWisch?: (wohin: Wisch) => void
  /** Tells where the sweeps lead, once on this device. */
  mitHinweis?: boolean
  /** Messages, below the upper buttons. */
  children?: ReactNode
}

/** The live camera: a tap on its shutter takes a photo, a hold films. */
export function Sucher(props: Props) {
  const { videoMax, onFertig, onGalerie, onZu, onFehler, onLinsen, onWisch, mitHinweis = false } = props
  const { top } = useSafeAreaInsets()
  const [wie, setWie] = useState(ANFANG)
  const [alleWerkzeuge, setAlleWerkzeuge] = useState(false)
  const hoechstens = Math.min(wie.laenge || videoMax, videoMax)
  const { kamera, geschieht, film, filmt, zaehlt, noch, stumm, weiss } = useSucher(wie, hoechstens, {
    onFertig,
    onFehler,
  })
  const vergangen = useVergangen(filmt)
  const hinweis = useGestenhinweis(mitHinweis)

  const drehen = useCallback(() => setWie((bisher) => ({ ...bisher, vorn: !bisher.vorn })), [])
  const wischen = (dx: number, dy: number) => {
    const wohin = wischVon(dx, dy)
    if (wohin) onWisch?.(wohin)
  }
  const ziehen = usePanGesture({
    enabled: onWisch !== undefined && !film,
    activeOffsetX: [-28, 28],
    activeOffsetY: [-28, 10_000],
    onDeactivate: ({ translationX, translationY }) => {
      'worklet'
      scheduleOnRN(wischen, translationX, translationY)
    },
  })
  const doppelt = useTapGesture({
    enabled: !film,
    numberOfTaps: 2,
    maxDelay: 300,
    onActivate: () => {
      'worklet'
      scheduleOnRN(drehen)
    },
  })

  return (
    <GestureHandlerRootView style={stil.sucher}>
      <GestureDetector gesture={useSimultaneousGestures(ziehen, doppelt)}>
        <View style={StyleSheet.absoluteFill}>
          <Sucherbild
            ref={kamera}
            vorn={wie.vorn}
            film={film}
            blitz={wie.blitz}
            stumm={stumm}
            onBereit={() => geschieht('bereit')}
            onFehler={() => onFehler(t('app.kein_zugriff', 'Kein Zugriff.'))}
          />
        </View>
      </GestureDetector>
      {wie.raster ? <Raster /> : null}
      {/* On a small phone it would lie below the tools' names. */}
      {hinweis && !film && !alleWerkzeuge ? (
        <View style={stil.mitte}>
          <Schrift staerke={800} farbe="#ffffff" style={SCHATTEN}>
            {t('sg.gesten_hinweis', '← Chats · Album ↑ · Status →')}
          </Schrift>
        </View>
      ) : null}
      {zaehlt ? (
        <View aria-live="polite" style={stil.mitte}>
          <Schrift groesse={120} staerke={800} farbe="#ffffff" style={SCHATTEN}>
            {noch}
          </Schrift>
        </View>
      ) : null}

      <View style={[stil.oben, { top: top + ABSTAND.s }]}>
        <Rundknopf aufBild icon="close" label={t('g.schliessen', 'Schliessen')} groesse={44} onPress={onZu} />
        {filmt ? (
          <View style={stil.zeit}>
            <Schrift staerke={800} farbe="#ffffff">
              {`● ${Math.floor(vergangen)} / ${Math.round(hoechstens)} s`}
            </Schrift>
          </View>
        ) : null}
        {film ? (
          <View style={stil.platz} />
        ) : (
          <Werkzeugspalte
            wie={wie}
            setWie={(neu) => setWie((bisher) => ({ ...bisher, ...neu }))}
            videoMax={videoMax}
            offen={alleWerkzeuge}
            setOffen={setAlleWerkzeuge}
          />
        )}
      </View>
      {film ? null : <View style={[stil.meldungen, { top: top + 64 }]}>{props.children}</View>}
      <Fussleiste film={film} onGalerie={onGalerie} onLinsen={onLinsen}>
        <Ausloeserknopf geschieht={geschieht} anteil={filmt ? vergangen / hoechstens : undefined} />
      </Fussleiste>
      {weiss ? <View style={stil.weiss} /> : null}
    </GestureHandlerRootView>
  )
}

const stil = StyleSheet.create({
  sucher: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000' },
  mitte: {
    position: 'absolute',
    top: '40%',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  oben: {
    position: 'absolute',
    left: ABSTAND.m,
    right: ABSTAND.m,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  zeit: {
    paddingVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  platz: { width: 44 },
  meldungen: {
    position: 'absolute',
    left: ABSTAND.m,
    right: 80,
    gap: ABSTAND.s,
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  weiss: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
})
