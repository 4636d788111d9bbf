import { useRouter } from 'expo-router'
import { lazy, Suspense, use, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { KAMERA_MAX_S } from '@/media/grenzen'
import { useKreativ } from '@/media/kreativ/kreativ'
import type { Stickerstueck } from '@/media/overlay/typen'
import { EditorLaedt } from '@/media/senden/EditorLaedt'
import { type GewaehltesMedium, gewaehlt } from '@/media/senden/gewaehlt'
import { medienAus } from '@/media/senden/medienWaehlen'
import type { Sendung } from '@/media/senden/sendung'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { linsenMoeglich } from '@/platform/kamera/linsen/moeglich'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { SchirmVorn } from '@/shell/wege/SchirmVorn'
import { gehenNach } from '@/shell/wege/zielFolgen'
import { STORY_FOLGE_MAX } from '../neu/entwurf'
import { aufnahme } from './aufnahme'
import { FREI_MS } from './grenzen'
import { Linsenseite } from './linsen/Linsenseite'
import { abschicken } from './senden/abschicken'
import { empfaengerVon } from './senden/empfaenger'
import { Postzeile } from './senden/Postzeile'
import { SendenBlatt } from './senden/SendenBlatt'
import { useEmpfaenger } from './senden/useEmpfaenger'
import type { Wisch } from './sucher/gesten'
import { OhneKamera } from './sucher/OhneKamera'
import { Sucher } from './sucher/Sucher'
import { useKameraDarf } from './sucher/useKameraDarf'
import type { SnapStand } from './typen'
import { useSnapzeit } from './useSnapzeit'
import { fuerStories, laengePruefen } from './wahl'
import { wischZiel } from './wege'

const LinsenKamera = nachgeladen(async () => (await import('./linsen/LinsenKamera')).LinsenKamera)

const editorHolen = async () => ({ default: (await import('@/media/editor/MedienEditor')).MedienEditor })
const MedienEditor = lazy(editorHolen)

/** One tap to a picture, one more to a friend. Opened for one person (`an`) it sends straight to them. */
export function Kamera() {
  const router = useRouter()
  const { an } = useParameter<{ an?: string }>()
  const funktionen = useFunktionen()
  const stories = funktionen.an('stories')
  const liste = useEmpfaenger()
  const stand = useDaten<SnapStand>('/me/snaps/stand').daten
  const videoMax = Math.max(1, stand?.video_max || 10)
  const darf = useKameraDarf()
  const vorn = use(SchirmVorn) !== false
  const snapZeit = useSnapzeit()
  const [alsSnap, setAlsSnap] = useState(true)
  const [bild, setBild] = useState<GewaehltesMedium>()
  const k = useKreativ(true)
  const [linsen, setLinsen] = useState<'offen' | 'gehen'>()
  /** The lenses of the photo being worked on. */
  const [sticker, setSticker] = useState<Stickerstueck[]>()
  /** Made ready in the editor, and waiting for those who shall get it. */
  const [sendung, setSendung] = useState<Sendung>()
  const { tu, fehler, setFehler } = useTun()
  useLaeuft(bild !== undefined || sendung !== undefined)

  const eigene = funktionen.an('linsen_nativ') && linsenMoeglich()
  const person = liste.daten && empfaengerVon(liste.daten).find((eine) => eine.schluessel === `freund:${an}`)
  // On a dead line nobody knows better than the screen that has led here.
  const direkt = an !== undefined && (!liste.daten || (person && person.grund === undefined))
  const verfehlt =
    an !== undefined && liste.daten !== undefined && !direkt
      ? t('kam.nicht_an_person', 'An diese Person gehen gerade keine Snaps. Du kannst andere wählen.')
      : ''

  // Without a connection it could not come later, when there is a picture to work on.
  useEffect(() => void editorHolen().catch(() => undefined), [])

  function linsenZu() {
    setLinsen('gehen')
    setTimeout(() => setLinsen(undefined), FREI_MS)
  }

  function editorZu() {
    setBild(undefined)
    setSticker(undefined)
  }

  const schliessen = () => zurueckOder(router, '/(tabs)/matches')

  const waehlen = (kamera: boolean) =>
    tu(async () => {
      const viele = stories && an === undefined ? STORY_FOLGE_MAX : 1
      const [eines, ...weitere] = (await medienAus(kamera, ['images', 'videos'], viele, KAMERA_MAX_S)) ?? []
      if (!eines) return
      if (weitere.length) {
        const medien = fuerStories([eines, ...weitere])
        return router.replace({ pathname: '/story-neu', params: { sicht: 'freunde', medien } })
      }
      laengePruefen(eines)
      setBild(gewaehlt({ ...eines, pairedVideoAsset: null }))
    })

  const wischen = (wohin: Wisch) => gehenNach(wischZiel(wohin, stories))

  async function fertig(neue: Sendung, weitere: boolean) {
    if (!direkt || weitere) return setSendung(neue)
    const gewaehlt = [person ?? { schluessel: `freund:${an}`, id: an, art: 'freund' as const, name: '' }]
    await abschicken(neue, { gewaehlt, story: false, alsSnap: true, sekunden: snapZeit.s })
    schliessen()
  }

  if (darf === false && !bild && !sendung)
    return <OhneKamera fehler={fehler || verfehlt} onWaehlen={waehlen} onZu={schliessen} />
  return (
    <View role="main" style={stil.schirm}>
      {darf && vorn && !bild && !sendung && !linsen ? (
        <Sucher
          videoMax={videoMax}
          onFertig={(aufnahme) => {
            setFehler('')
            setBild(aufnahme)
          }}
          onGalerie={() => waehlen(false)}
          onZu={schliessen}
          onFehler={setFehler}
          onLinsen={k.an && k.wahl.linse.length ? () => setLinsen('offen') : undefined}
          onWisch={an === undefined ? wischen : undefined}
          mitHinweis={an === undefined}
        >
          {verfehlt ? <Hinweis text={verfehlt} /> : null}
          {fehler ? (
            <Tippflaeche role="button" onPress={() => setFehler('')}>
              <Hinweis art="fehler" text={fehler} />
            </Tippflaeche>
          ) : null}
          <Postzeile />
        </Sucher>
      ) : null}
      {linsen === 'offen' && !eigene ? <Linsenseite an={an} onZu={linsenZu} /> : null}
      {linsen === 'offen' && eigene && vorn ? (
        <LinsenKamera
          k={k}
          onFoto={(foto, dazu) => {
            linsenZu()
            setFehler('')
            setSticker(dazu)
            setBild(aufnahme(foto))
          }}
          onZu={linsenZu}
        />
      ) : null}
      {bild ? (
        <Suspense fallback={<EditorLaedt onZu={editorZu} />}>
          <MedienEditor
            kamera
            a={bild}
            startSticker={sticker}
            snapZeit={snapZeit}
            direktAn={direkt ? (person?.name ?? t('snap.an_person', 'Snap an diese Person')) : undefined}
            onSenden={fertig}
            onZu={editorZu}
          />
        </Suspense>
      ) : null}
      {sendung ? (
        <SendenBlatt
          text={sendung.text ?? ''}
          liste={liste}
          an={an}
          stories={stories}
          snapZeit={snapZeit}
          alsSnap={alsSnap}
          setAlsSnap={setAlsSnap}
          onSenden={async (wahl) => {
            await abschicken(sendung, wahl)
            setSendung(undefined)
            if (an !== undefined) schliessen()
          }}
          onZu={async () => {
            if (await verwerfenFragen()) setSendung(undefined)
          }}
        />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({ schirm: { flex: 1, backgroundColor: '#000' } })
