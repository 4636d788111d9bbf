import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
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
import { spueren } from '@/platform/haptik'
import { mikrofonErlauben, mikrofonErlaubt } from '@/platform/kamera/erlaubnis'
import { Halteknopf } from '@/platform/kamera/Halteknopf'
import { Sucherbild, type Sucherkamera } from '@/platform/kamera/Sucherbild'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useTonFrei } from '@/shell/ton/tonFrei'
import { aufnahme } from '../aufnahme'
import { AufnahmeRing } from './AufnahmeRing'
import type { Tat } from './ausloeser'
import { type Wisch, wischVon } from './gesten'
import { Raster } from './Raster'
import { useAusloeser } from './useAusloeser'
import { useGestenhinweis } from './useGestenhinweis'
import { useVergangen } from './useVergangen'
import { ANFANG, Werkzeugspalte } from './Werkzeugspalte'

/** A shorter film is a photo that took too long. */
const KUERZESTE_S = 0.6
const WEISS_MS = 220
const RING = 92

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
  const rand = useSafeAreaInsets()
  const kamera = useRef<Sucherkamera>(null)
  const [wie, setWie] = useState(ANFANG)
  const { vorn, blitz, timer, raster, laenge } = wie
  const [erlaubt, setErlaubt] = useState(false)
  const mikrofon = useTonFrei() && erlaubt
  const [weiss, setWeiss] = useState(false)
  const hinweis = useGestenhinweis(mitHinweis)
  const hoechstens = Math.min(laenge || videoMax, videoMax)

  useEffect(() => {
    mikrofonErlaubt().then(setErlaubt)
  }, [])

  const { phase, noch, geschieht } = useAusloeser({ timer, mikrofon: erlaubt }, tun)
  const filmt = phase === 'filmt'
  const film = ['wartet', 'filmt', 'stoppt'].includes(phase)
  const vergangen = useVergangen(filmt)

  function tun(tat: Tat) {
    if (tat === 'knipsen') knipsen()
    else if (tat === 'filmen') filmen()
    else if (tat === 'stoppen') kamera.current?.stoppen()
    else fragen()
  }

  async function fragen() {
    const ja = await mikrofonErlauben()
    setErlaubt(ja)
    geschieht(ja ? 'erlaubt' : 'verweigert')
  }

  async function knipsen() {
    try {
      if (blitz && vorn) {
        setWeiss(true)
        await new Promise((weiter) => setTimeout(weiter, WEISS_MS))
      }
      const bild = await kamera.current?.foto()
      if (bild) onFertig(aufnahme(bild))
    } catch {
      onFehler(t('snap.foto_fehler', 'Das Foto ging nicht — versuch es nochmal.'))
    }
    setWeiss(false)
    geschieht('fertig')
  }

  async function filmen() {
    const beginn = Date.now()
    spueren('wurf')
    try {
      const datei = await kamera.current?.filmen(Math.max(1, Math.floor(hoechstens)))
      const dauer = Math.min((Date.now() - beginn) / 1000, hoechstens)
      if (dauer < KUERZESTE_S) onFehler(t('snap.zu_kurz', 'Zu kurz — halte länger für ein Video.'))
      else if (datei) onFertig(aufnahme(datei, dauer))
    } catch {
      onFehler(t('snap.video_fehler', 'Das Video ging nicht — halte den Auslöser nochmal.'))
    }
    geschieht('fertig')
  }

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
            vorn={vorn}
            film={film}
            blitz={blitz}
            stumm={!mikrofon}
            onBereit={() => geschieht('bereit')}
            onFehler={() => onFehler(t('app.kein_zugriff', 'Kein Zugriff.'))}
          />
        </View>
      </GestureDetector>
      {raster ? <Raster /> : null}
      {hinweis && !film ? (
        <View style={stil.mitte}>
          <Schrift staerke={800} farbe="#ffffff" style={stil.schatten}>
            {t('sg.gesten_hinweis', '← Chats · Album ↑ · Status →')}
          </Schrift>
        </View>
      ) : null}
      {phase === 'zaehlt' ? (
        <View aria-live="polite" style={stil.mitte}>
          <Schrift groesse={120} staerke={800} farbe="#ffffff" style={stil.schatten}>
            {noch}
          </Schrift>
        </View>
      ) : null}

      <View style={[stil.oben, { top: rand.top + ABSTAND.s }]}>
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
          />
        )}
      </View>

      <View style={[stil.unten, { paddingBottom: rand.bottom + ABSTAND.xl }]}>
        {film ? null : (
          <Schrift art="neben" staerke={700} farbe="#ffffff" style={stil.schatten}>
            {t('snap.halten', 'Antippen = Foto · Halten = Video')}
          </Schrift>
        )}
        <View style={stil.reihe}>
          <View style={stil.seite}>
            {onGalerie && !film ? (
              <Rundknopf
                aufBild
                icon="images"
                label={t('app.galerie', 'Aus der Galerie')}
                groesse={52}
                iconGroesse={24}
                onPress={onGalerie}
              />
            ) : null}
          </View>
          <Halteknopf
            label={t('snap.ausloeser', 'Foto machen — halten für Video')}
            onDruck={() => geschieht('druecken')}
            onLos={() => geschieht('loslassen')}
            onTipp={() => geschieht('tippen')}
            style={stil.ausloeser}
          >
            <View style={[stil.scheibe, filmt && [stil.klein, { backgroundColor: F.korall }]]} />
            {filmt ? <AufnahmeRing anteil={Math.min(1, vergangen / hoechstens)} groesse={RING} /> : null}
          </Halteknopf>
          <View style={stil.seite}>
            {onLinsen && !film ? (
              <Tippflaeche
                role="button"
                accessibilityHint={t(
                  'snap.linsen_hinweis',
                  'Öffnet die Kamera mit Linsen. Dein Gesicht wird nur auf dem Handy erkannt.',
                )}
                onPress={onLinsen}
                style={stil.linsen}
              >
                <View style={stil.linse}>
                  <Icon name="happy-outline" size={24} color="#fff" />
                </View>
                <Schrift art="klein" staerke={700} farbe="#ffffff" style={stil.schatten}>
                  {t('snap.linsen_app', 'Linsen')}
                </Schrift>
              </Tippflaeche>
            ) : null}
          </View>
        </View>
      </View>
      {film ? null : <View style={[stil.meldungen, { top: rand.top + 64 }]}>{props.children}</View>}
      {weiss ? <View style={stil.weiss} /> : null}
    </GestureHandlerRootView>
  )
}

const ueberall = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const

const stil = StyleSheet.create({
  sucher: { ...ueberall, overflow: 'hidden', backgroundColor: '#000' },
  mitte: {
    position: 'absolute',
    top: '30%',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  schatten: { textShadowColor: '#000', textShadowRadius: 6, textAlign: 'center' },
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
  unten: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: ABSTAND.m,
    alignItems: 'center',
    paddingHorizontal: RAND,
    pointerEvents: 'box-none',
  },
  reihe: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  seite: { width: 96, alignItems: 'center' },
  ausloeser: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  scheibe: {
    width: 74,
    height: 74,
    borderRadius: 37,
    borderWidth: 5,
    borderColor: '#fff',
    backgroundColor: '#ffffff66',
  },
  klein: { width: 40, height: 40, borderWidth: 0 },
  linsen: { alignItems: 'center', gap: 2 },
  linse: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  meldungen: {
    position: 'absolute',
    left: ABSTAND.m,
    right: 80,
    gap: ABSTAND.s,
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  weiss: { ...ueberall, backgroundColor: '#fff' },
})
