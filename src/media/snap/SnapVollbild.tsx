import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { MELDET_SCREENSHOTS } from '@/platform/medien/bildschutz'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { useTun } from '@/shell/daten/useTun'
import { NochNichtDa } from '@/shell/kit/bild/NochNichtDa'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { mediumMelden } from '../medium/mediumMelden'
import { weichVon } from '../medium/weich'
import { bildlage } from '../overlay/masse'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { Bildworte } from '../vollbild/Bildworte'
import { neueBilduhr } from '../vollbild/bilduhr'
import { useEinmalig } from '../vollbild/useEinmalig'
import { useFlaeche } from '../vollbild/useFlaeche'
import { Vollbild } from '../vollbild/Vollbild'
import { SnapVideo } from './SnapVideo'
import { snapName } from './snapWorte'
import { Wasserzeichen } from './Wasserzeichen'

const HALTEN_MS = 220

interface Props {
  md: Medium
  onZu: () => void
  antworten?: () => void
}

/** Shows a snap for as long as its sender has set. A tap closes it, and a finger that stays holds the time. */
export function SnapVollbild({ md, onZu, antworten }: Props) {
  const { token } = useKonto()
  const film = md.art === 'video'
  const { flaeche, messen } = useFlaeche()
  const [sekunden, setSekunden] = useState(film ? 0 : (md.sekunden ?? 0))
  const { da, grund, zeigtSich, versagt } = useEinmalig(md)
  const [haelt, setHaelt] = useState(false)
  const [gemeldet, setGemeldet] = useState<string>()
  const { tu, laeuft: meldet, fehler } = useTun()
  const steht = haelt || meldet || fehler !== '' || gemeldet !== undefined
  const zu = useEinmal(onZu)

  // A film ends by itself: its clock only moves the bar.
  const fertig = useEffectEvent(() => film || zu())
  const [uhr] = useState(() => neueBilduhr(() => fertig()))
  useEffect(() => uhr.zeigen(md.id, sekunden * 1000, da && !steht), [uhr, md.id, sekunden, da, steht])
  useEffect(() => uhr.anhalten, [uhr])

  const melden = () =>
    tu(async () =>
      setGemeldet(
        await mediumMelden(
          md,
          t(
            'snap.melden_text',
            'Der Snap bleibt für die Prüfung erhalten. Ein Mensch aus dem VELUN-Team schaut ihn innerhalb von 24 Stunden an.',
          ),
        ),
      ),
    )

  const { width, height } = md
  const lage = flaeche && bildlage({ width: width || 3, height: height || 4 }, groesse(flaeche), true)
  return (
    <Vollbild
      name={snapName(md)}
      onZu={zu}
      links={<Balken uhr={uhr} />}
      knoepfe={
        gemeldet ? null : (
          <Rundknopf
            aufBild
            icon="flag-outline"
            label={t('ent.melden', 'Melden')}
            groesse={44}
            onPress={melden}
          />
        )
      }
      meldung={gemeldet || fehler}
    >
      <View style={messen.style} onLayout={messen.onLayout}>
        {lage && !gemeldet ? (
          <View style={[stil.bild, { left: lage.left, top: lage.top, width: lage.w, height: lage.h }]}>
            {film ? (
              <SnapVideo
                quelle={bildQuelle(md.url, token)}
                pause={steht}
                onStart={(dauer) => {
                  setSekunden(dauer)
                  zeigtSich()
                }}
                onEnde={zu}
                onFehler={versagt}
              />
            ) : (
              <Schutzbild
                einmal
                quelle={bildQuelle(md.url, token)}
                label={snapName(md)}
                weich={weichVon(md.overlay)}
                onDa={zeigtSich}
                onFehler={versagt}
                style={StyleSheet.absoluteFill}
              />
            )}
            {da ? (
              <>
                <OverlayEbene ov={md.overlay} w={lage.w} h={lage.h} />
                <Wasserzeichen />
              </>
            ) : null}
          </View>
        ) : null}
        {da || gemeldet ? null : <NochNichtDa grund={grund} />}
        <Pressable
          role="button"
          aria-label={t('snap.halten_pause', 'Antippen schliesst · Halten = Pause')}
          onPress={zu}
          delayLongPress={HALTEN_MS}
          onLongPress={() => setHaelt(true)}
          onPressOut={() => setHaelt(false)}
          style={stil.flaeche}
        />
      </View>
      {md.worte && !gemeldet ? <Bildworte worte={md.worte} /> : null}
      <View style={stil.fuss}>
        {antworten ? (
          <Tippflaeche
            role="button"
            onPress={() => {
              zu()
              antworten()
            }}
            style={stil.antworten}
          >
            <Icon name="camera" size={20} color="#fff" />
            <Schrift staerke={700} farbe="#ffffff">
              {t('snap.antworten', 'Antworten')}
            </Schrift>
          </Tippflaeche>
        ) : null}
        {/* It keeps its room: the picture must not jump. */}
        <Schrift aria-hidden={!da} art="klein" farbe="#d9cfe2" style={[stil.mitte, !da && stil.spaeter]}>
          {MELDET_SCREENSHOTS
            ? t(
                'snap.app_hinweis',
                'Nach dem Schliessen ist er weg. Speichern geht nicht; ein Screenshot wird dem Absender gemeldet.',
              )
            : t('snap.weg_hinweis', 'Nach dem Schliessen ist er weg. Speichern geht nicht.')}
        </Schrift>
      </View>
    </Vollbild>
  )
}

/** A tap, the end of the time and "back" may meet: it closes once. */
function useEinmal(tun: () => void): () => void {
  const getan = useRef(false)
  return () => {
    if (getan.current) return
    getan.current = true
    tun()
  }
}

const groesse = ({ breite, hoehe }: { breite: number; hoehe: number }) => ({ w: breite, h: hoehe })

/** What is left of the time; full and still where there is none. */
const Balken = ({ uhr }: { uhr: ReturnType<typeof neueBilduhr> }) => (
  <View aria-hidden style={stil.spur}>
    <Animated.View
      style={[
        stil.rest,
        { transform: [{ scaleX: uhr.anteil.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) }] },
      ]}
    />
  </View>
)

const stil = StyleSheet.create({
  flaeche: { ...StyleSheet.absoluteFill, userSelect: 'none' },
  bild: { position: 'absolute', overflow: 'hidden' },
  spur: { height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: 'rgba(255,255,255,.3)' },
  rest: { flex: 1, backgroundColor: '#fff', transformOrigin: 'left' },
  fuss: { alignItems: 'center', gap: ABSTAND.m, padding: ABSTAND.l },
  antworten: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    paddingHorizontal: ABSTAND.l,
    paddingVertical: ABSTAND.m,
    borderRadius: R.pille,
    backgroundColor: 'rgba(255,255,255,.18)',
  },
  mitte: { textAlign: 'center' },
  spaeter: { opacity: 0 },
})
