import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTun } from '@/shell/daten/useTun'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { BILDTEXT_MAX } from '../grenzen'
import { useKreativ, useSaison } from '../kreativ/kreativ'
import { eigeneLooks } from '../overlay/filter'
import type { Stickerstueck } from '../overlay/typen'
import type { GewaehltesMedium } from '../senden/gewaehlt'
import { pruefhinweis } from '../senden/pruefhinweis'
import type { Sendung } from '../senden/sendung'
import { verwerfenFragen } from '../senden/verwerfenFragen'
import { Buehne } from './Buehne'
import { EinmalSchalter } from './EinmalSchalter'
import {
  ANFANG,
  istLeer,
  mitOrt,
  mitStickern,
  mitWorten,
  overlayVon,
  type Werkzeug,
  zurueck,
} from './entwurf'
import { Feld } from './felder/Feld'
import { Wahlchip } from './Wahlchip'
import { Werkzeuge } from './Werkzeuge'
import { Zeitknopf } from './Zeitknopf'

/** A longer video is none that one looks at like a photo. */
const LIVE_MAX_S = 10.5

/** What a tool offers rolls where it is higher than this part of the window: the picture is what one looks at. */
const FELD = 0.28

interface Props {
  a: GewaehltesMedium
  /** Resolves when it is safe; `weitere` when the member wants to send it to more people. */
  onSenden: (sendung: Sendung, weitere: boolean) => Promise<unknown>
  onZu: () => void
  /** It comes from the camera: a tap on the picture writes on it, and it is never closed unasked. */
  kamera?: boolean
  /** So many seconds it shows, as a snap. */
  snapZeit?: { s: number; setS: (sekunden: number) => void }
  /** The one to whom it goes by itself. */
  direktAn?: string
  /** They lie on it from the start. */
  startSticker?: readonly Stickerstueck[]
}

/** One photo or video before it is sent: to be decorated, named, and shown once or for longer. */
export function MedienEditor(props: Props) {
  const { a, onSenden, onZu, kamera = false, snapZeit, direktAn, startSticker } = props
  const k = useKreativ(true)
  const saison = useSaison()
  const rand = useSafeAreaInsets()
  const [entwurf, aendern] = useState(() => mitStickern(ANFANG, startSticker))
  const [werkzeug, setWerkzeug] = useState<Werkzeug>()
  const [stift, setStift] = useState('#ff4f7a')
  const [text, setText] = useState('')
  const [einmal, setEinmal] = useState(false)
  const [live, setLive] = useState(a.live)
  const { tu, laeuft, fehler } = useTun()
  const looks = k.wahl.look.length ? k.wahl.look : eigeneLooks()
  const fenster = useWindowDimensions().height
  const film = a.art === 'video'
  const titel = film
    ? t('cm.video_bearbeiten', 'Video bearbeiten')
    : t('cm.foto_bearbeiten', 'Foto bearbeiten')

  /** What was typed for the tool before goes onto the picture: there it can be seen, moved and removed. */
  function nehmen(neues?: Werkzeug) {
    aendern((bisher) => mitOrt(mitWorten(bisher)))
    setWerkzeug(neues)
  }
  const senden = (weitere = false) =>
    tu(async () => {
      const medium = { ...a, live, name: film ? 'video.mp4' : 'foto.jpg' }
      await onSenden({ medium, text, overlay: overlayVon(entwurf), einmal }, weitere)
      onZu()
    })
  async function verwerfen() {
    if (laeuft) return
    const leer = !kamera && istLeer(entwurf) && !text.trim()
    if (leer || (await verwerfenFragen())) onZu()
  }

  return (
    <Schicht gleitet name={titel} onZu={verwerfen}>
      <GestureHandlerRootView style={[stil.seite, { paddingTop: rand.top }]}>
        <TastaturRaum style={stil.spalte}>
          <View style={stil.innen}>
            <View style={stil.kopf}>
              <Rundknopf
                aufBild
                icon="close"
                label={t('ew.verwerfen', 'Verwerfen')}
                groesse={44}
                onPress={verwerfen}
              />
              <Schrift role="heading" staerke={700} farbe="#ffffff">
                {titel}
              </Schrift>
              <Rundknopf
                aufBild
                icon="arrow-undo"
                label={t('ew.rueckgaengig', 'Rückgängig')}
                groesse={44}
                onPress={() => aendern((bisher) => zurueck(bisher, werkzeug))}
              />
            </View>
            <Buehne
              a={a}
              k={k}
              saison={saison}
              looks={looks}
              entwurf={entwurf}
              aendern={aendern}
              stift={werkzeug === 'zeichnen' ? stift : undefined}
              onTipp={kamera ? () => nehmen('text') : undefined}
            />
            <Werkzeuge k={k} ohneWeich={kamera || film} gewaehlt={werkzeug} onWahl={nehmen}>
              {werkzeug ? (
                <Rundknopf
                  aufBild
                  icon="checkmark"
                  label={t('app.fertig', 'Fertig')}
                  groesse={44}
                  onPress={() => nehmen()}
                  style={stil.fertig}
                />
              ) : snapZeit ? (
                <Zeitknopf {...snapZeit} />
              ) : null}
            </Werkzeuge>
            {werkzeug ? (
              <ScrollView
                tabIndex={-1}
                keyboardShouldPersistTaps="handled"
                style={[stil.feld, { maxHeight: FELD * fenster }]}
              >
                <Feld
                  werkzeug={werkzeug}
                  k={k}
                  saison={saison}
                  looks={looks}
                  bild={film ? undefined : a.uri}
                  entwurf={entwurf}
                  aendern={aendern}
                  stift={stift}
                  setStift={setStift}
                  onTextFertig={kamera ? () => nehmen() : undefined}
                />
              </ScrollView>
            ) : null}
            {film && !kamera && a.dauer <= LIVE_MAX_S && !werkzeug ? (
              <View style={stil.mitte}>
                <Wahlchip
                  text={`${live ? '✓ ' : ''}${t('cm.als_live', 'Als Live-Foto (stumm, Schleife)')}`}
                  an={live}
                  onPress={() => setLive(!live)}
                />
              </View>
            ) : null}
            {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
            {/* With a tool in hand the picture needs this room more. */}
            {werkzeug ? null : (
              <>
                <View style={stil.fuss}>
                  <View style={stil.text}>
                    <Eingabe
                      placeholder={t('cm.text_dazu', 'Text dazu (freiwillig) …')}
                      value={text}
                      onChangeText={setText}
                      maxLength={BILDTEXT_MAX}
                    />
                  </View>
                  {film || kamera ? null : <EinmalSchalter an={einmal} onChange={setEinmal} />}
                  {direktAn ? (
                    <Schrift aria-hidden staerke={700} farbe="#ffffff" numberOfLines={1} style={stil.name}>
                      {direktAn}
                    </Schrift>
                  ) : null}
                  <SendeKnopf
                    icon={kamera ? 'send' : 'arrow-up'}
                    label={
                      direktAn
                        ? t('snap.an_name', 'An {name}', { name: direktAn })
                        : t('ent.senden', 'Senden')
                    }
                    disabled={laeuft}
                    onPress={() => senden()}
                  />
                </View>
                {direktAn ? (
                  <Tippflaeche
                    role="button"
                    disabled={laeuft}
                    onPress={() => senden(true)}
                    style={stil.weitere}
                  >
                    <Schrift staerke={700} farbe="#ffffff">
                      {`+ ${t('snap.mehr_empfaenger', 'Mehr Empfänger')}`}
                    </Schrift>
                  </Tippflaeche>
                ) : null}
                <Schrift art="klein" farbe="#cccccc" style={stil.hinweis}>
                  {pruefhinweis()}
                </Schrift>
              </>
            )}
          </View>
        </TastaturRaum>
      </GestureHandlerRootView>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  fertig: { marginHorizontal: 8 },
  feld: { flexGrow: 0 },
  seite: { flex: 1, backgroundColor: '#000' },
  spalte: { width: '100%', maxWidth: 760, alignSelf: 'center' },
  innen: { flex: 1, gap: 6 },
  kopf: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 8 },
  mitte: { alignItems: 'center' },
  fuss: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  text: { flex: 1 },
  name: { maxWidth: 110 },
  weitere: { alignSelf: 'center', padding: 8 },
  hinweis: { paddingHorizontal: 12, paddingBottom: 6 },
})
