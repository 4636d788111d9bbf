import { router } from 'expo-router'
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { neueBilduhr } from '@/media/vollbild/bilduhr'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { useZoom } from '@/media/zoom/useZoom'
import { useTasten } from '@/platform/eingabe/tasten'
import { useVorleser } from '@/platform/eingabe/vorleser'
import { beiSicht, sichtbar } from '@/platform/sichtbar'
import { wachHalten } from '@/platform/ton/wachHalten'
import { useSchichtOffen } from '@/shell/kit/blatt/offen'
import { useVorrang } from '@/shell/kit/blatt/Vorrang'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { StoryMusik } from '../musik/StoryMusik'
import { useBericht } from '../neu/ergebnis'
import { Antworten } from './Antworten'
import { leuteAus, spielzeit, veroeffentlicht } from './ablauf'
import { Gestenflaeche } from './Gestenflaeche'
import type { Geste } from './geste'
import { Karten } from './Karten'
import { Kopf } from './Kopf'
import { Meine } from './Meine'
import { Storybild } from './Storybild'
import type { Bildstand } from './Storyfilm'
import { useAblauf } from './useAblauf'
import { useAntwort } from './useAntwort'
import { type Meldung, useTaten } from './useTaten'
import { Zuschauer } from './Zuschauer'

/** Plays the stories of one person after another; "ich" are the member's own. */
export function StoryAnsicht() {
  const wer = useParameter<Wer>()
  return <Wiedergabe key={`${wer.user} ${wer.reihe} ${wer.album}`} {...wer} />
}

interface Wer {
  user: string
  name?: string
  /** The people among whom they stand. */
  reihe?: string
  /** A story of their album, which plays from there on. */
  album?: string
}

function Wiedergabe({ user, name, reihe, album }: Wer) {
  const [{ leute, ab }] = useState(() => leuteAus(reihe, user, name))
  const { top, bottom } = useSafeAreaInsets()
  const { flaeche, messen } = useFlaeche()
  const box = { w: flaeche?.breite ?? 0, h: flaeche?.hoehe ?? 0 }

  const [meldung, melden] = useState<Meldung>()
  const [bilder, setBilder] = useState<Record<string, Bildstand>>({})
  const [gehalten, setGehalten] = useState<'beruehrt' | 'finger' | 'taste'>()
  const [gezoomt, setGezoomt] = useState(false)
  const [offen, setOffen] = useState<'mehr' | 'zuschauer'>()

  const fertig = useEffectEvent(() => {
    // What has gone well was said of the story that is over.
    if (meldung?.art === 'ok') melden(undefined)
    ablauf.weiter(1)
  })
  const [uhr] = useState(() => neueBilduhr(() => fertig()))
  const ablauf = useAblauf(leute, ab, { album, onZu: zu, onAnfang: uhr.vonVorn })
  const { story, stories, person } = ablauf
  const eigene = person.user_id === 'ich'
  const heisst = story?.von?.name ?? person.name ?? ''
  // An album one only looks at.
  const mitmachen = !eigene && album === undefined
  const stand = story && bilder[story.id]
  const taten = useTaten(ablauf, melden)
  const antwort = useAntwort(story, heisst, melden)
  useBericht(eigene, (text, erste) => {
    if (text) melden({ art: 'warn', text })
    ablauf.zeigen(erste)
  })
  const zoom = useZoom({ breite: box.w, hoehe: box.h, doppel: false, onZoom: setGezoomt })

  const { verdeckt } = useVorrang()
  // A question that came by itself may lie over it.
  const davor = useSchichtOffen() || verdeckt
  const inSicht = useSyncExternalStore(beiSicht, sichtbar)
  const vorgelesen = useVorleser()
  const angehalten =
    gehalten !== undefined ||
    gezoomt ||
    antwort.dabei ||
    offen !== undefined ||
    davor ||
    !inSicht ||
    vorgelesen
  // It starts, and counts as seen, once its picture is there.
  const da =
    story !== undefined &&
    (!veroeffentlicht(story) || Boolean(story.overlay.textstatus) || stand === 'da' || stand === 'standbild')
  const laeuft = da && !angehalten
  const dauer = story ? spielzeit(story, stand === 'standbild') : 0

  const id = story?.id ?? ''
  useEffect(() => uhr.zeigen(id, dauer, laeuft), [uhr, id, dauer, laeuft])
  useEffect(() => uhr.anhalten, [uhr])
  useEffect(() => {
    wachHalten('story', laeuft)
    return () => wachHalten('story', false)
  }, [laeuft])

  const neue = da && inSicht && !davor && story.gesehen === false ? id : undefined
  const ansehen = useEffectEvent(() => story && taten.gesehen(story, person))
  useEffect(() => {
    if (neue) ansehen()
  }, [neue])

  function zu() {
    if (router.canGoBack()) router.back()
    else router.replace('/')
  }

  const umschalten = () => setGehalten(gehalten ? undefined : 'taste')

  function gehen(schritt: () => void) {
    setGehalten(undefined)
    zoom.zurueck()
    melden(undefined)
    schritt()
  }

  const GESTEN: Record<Geste, () => void> = {
    zoom: () => setGehalten(undefined),
    losgelassen: () => setGehalten(undefined),
    genug() {
      setGehalten(undefined)
      Keyboard.dismiss()
    },
    zu,
    naechste: () => gehen(() => ablauf.zurPerson(1)),
    vorige: () => gehen(() => ablauf.zurPerson(-1)),
    weiter: () => gehen(() => ablauf.weiter(1)),
    zurueck: () => gehen(() => ablauf.weiter(-1)),
  }

  useTasten(!offen && !verdeckt, {
    ArrowRight: GESTEN.weiter,
    ArrowLeft: GESTEN.zurueck,
    ' ': umschalten,
    Escape: zu,
  })

  async function mehr() {
    if (!story) return
    setOffen('mehr')
    let danach: 'zuschauer' | undefined
    if (eigene) await taten.mehrZuMeiner(story, () => (danach = 'zuschauer'))
    else await taten.mehrZuStory(story, heisst, mitmachen ? person : undefined)
    setOffen(danach)
  }

  const bildstand = (id: string, neuer: Bildstand) => {
    setBilder((alle) => (alle[id] === neuer ? alle : { ...alle, [id]: neuer }))
    // It may be over by now: then it goes from the list.
    if (neuer === 'fehlt' && id === story?.id) ablauf.neuLaden()
  }

  return (
    <View role="main" style={[stil.seite, { paddingTop: top, paddingBottom: bottom }]}>
      <TastaturRaum unten={0} style={stil.spalte}>
        <Kopf
          eigene={eigene}
          name={heisst}
          stories={stories ?? []}
          stelle={ablauf.stelle}
          uhr={uhr}
          gehalten={gehalten === 'beruehrt' ? undefined : gehalten}
          onHalten={umschalten}
          onMehr={mehr}
          onZu={zu}
        />
        <View onLayout={messen.onLayout} style={stil.bild}>
          {/* On a slow line those beside it would take its share: they wait for it. */}
          {flaeche &&
            [story, ...ablauf.bereit.filter((eine) => da || bilder[eine.id])].map(
              (eine) =>
                eine && (
                  <Storybild
                    key={eine.id}
                    story={eine}
                    box={box}
                    vorn={eine === story}
                    stand={bilder[eine.id]}
                    steht={angehalten}
                    gezoomt={gezoomt}
                    transform={zoom.transform}
                    onStand={bildstand}
                  />
                ),
            )}
          {stories && !story && !stories.length && <Leer eigene={eigene} />}
          {flaeche && (
            <Gestenflaeche
              zoom={zoom}
              breite={box.w}
              schreibt={antwort.fokus}
              onBeruehrt={() => setGehalten('beruehrt')}
              onHalten={() => setGehalten('finger')}
              onGeste={(geste) => GESTEN[geste]()}
            />
          )}
          {story && veroeffentlicht(story) && (
            <Karten
              story={story}
              box={box}
              onStimme={mitmachen ? (option) => taten.stimmen(story, option) : undefined}
              onFrage={mitmachen ? antwort.fragen : undefined}
            />
          )}
          <View style={stil.unten}>
            <View aria-live="polite" style={stil.meldung}>
              {ablauf.fehler ? <Hinweis art="warn" text={ablauf.fehler} /> : null}
              {meldung && <Hinweis {...meldung} />}
            </View>
            {story?.overlay.beschriftung && (
              <View style={stil.unterschrift}>
                <Schrift farbe="#ffffff">{story.overlay.beschriftung}</Schrift>
              </View>
            )}
          </View>
        </View>
        {story && eigene && <Meine story={story} onZuschauer={() => setOffen('zuschauer')} />}
        {story && mitmachen && (
          <Antworten
            reaktion={story.meine_reaktion}
            onReaktion={(emoji) => taten.reagieren(story, emoji)}
            frage={antwort.frage}
            text={antwort.text}
            geht={antwort.geht}
            onText={antwort.schreiben}
            onFokus={antwort.fokussieren}
            onSenden={antwort.senden}
          />
        )}
      </TastaturRaum>
      <StoryMusik id={story?.overlay.musik} pause={!laeuft} />
      {story && offen === 'zuschauer' && <Zuschauer story={story} onZu={() => setOffen(undefined)} />}
    </View>
  )
}

const Leer = ({ eigene }: { eigene: boolean }) => (
  <View style={stil.leer}>
    <Schrift farbe="#ffffff" style={stil.satz}>
      {eigene
        ? t('ui.sa_keine_eigenen', 'Du hast gerade keine Story.')
        : t('ui.sa_keine', 'Keine Story mehr sichtbar.')}
    </Schrift>
    {eigene && (
      <Textknopf
        mittig
        titel={t('wa.status_neu', 'Status hinzufügen')}
        onPress={() => router.replace('/aktuelles')}
      />
    )}
  </View>
)

const stil = StyleSheet.create({
  seite: { flex: 1, backgroundColor: '#000' },
  spalte: { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' },
  bild: { flex: 1, overflow: 'hidden' },
  leer: {
    ...StyleSheet.absoluteFill,
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  satz: { textAlign: 'center' },
  // Over the picture, which would jump with each notice otherwise.
  unten: { position: 'absolute', zIndex: 2, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  meldung: { gap: ABSTAND.s, padding: ABSTAND.s },
  unterschrift: { padding: ABSTAND.m, backgroundColor: 'rgba(0,0,0,.55)' },
})
