import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTasten } from '@/platform/eingabe/tasten'
import { beiSicht, sichtbar } from '@/platform/sichtbar'
import { wachHalten } from '@/platform/ton/wachHalten'
import { useVorrang } from '@/shell/kit/blatt/Vorrang'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Blaettern, type BlaetternRef } from './Blaettern'
import { Film } from './Film'
import { Eigene } from './hochladen/Eigene'
import { useHochladen } from './hochladen/useHochladen'
import { VideoNeu } from './hochladen/VideoNeu'
import { Kommentare } from './Kommentare'
import { Leiste } from './Leiste'
import { PersonVideos } from './PersonVideos'
import type { Kurzvideo, VideosVon } from './typen'
import { useFeed } from './useFeed'
import { useTaten } from './useTaten'
import { useVorrat } from './useVorrat'
import { Videobild } from './Videobild'

export interface Meldung {
  text: string
  art: 'fehler' | 'ok'
}

const schluessel = ({ id }: Kurzvideo) => id

/** The videos, one a screen. The one that stands still plays. */
export function Kurzvideos({ erstes }: { erstes?: string }) {
  const [meldungen, setMeldungen] = useState<Partial<Record<Meldung['art'], string>>>({})
  const melden = useCallback(
    (text: string, art: Meldung['art'] = 'fehler') => setMeldungen((alle) => ({ ...alle, [art]: text })),
    [],
  )
  const feed = useFeed(erstes, melden)
  const { alle, stelle } = feed
  const hier = alle[stelle]
  const vorrat = useVorrat(alle, stelle)

  const [stumm, setStumm] = useState(true)
  const [pause, setPause] = useState(false)
  const [person, setPerson] = useState<VideosVon>()
  const [kommentare, setKommentare] = useState('')
  const [eigene, setEigene] = useState(false)
  const hochladen = useHochladen(melden)
  const gehen = useGehen()
  const seiten = useRef<BlaetternRef>(null)
  const taten = useTaten({ feed, melden, setPause, setPerson })

  const { verdeckt } = useVorrang()
  const { height: hoehe } = useWindowDimensions()
  const inSicht = useSyncExternalStore(beiSicht, sichtbar)
  const blattOffen = person !== undefined || hochladen.entwurf !== undefined || eigene
  const steht = pause || blattOffen || verdeckt || !inSicht
  const spielt = hier !== undefined && !steht
  useEffect(() => {
    wachHalten('kurzvideo', spielt)
    return () => wachHalten('kurzvideo', false)
  }, [spielt])

  const offen = kommentare === hier?.id ? hier : undefined
  useTasten(!blattOffen && !verdeckt, {
    ArrowDown: () => seiten.current?.weiter(1),
    ArrowUp: () => seiten.current?.weiter(-1),
    ' ': () => setPause(!pause),
  })

  function ansehen(video: Kurzvideo) {
    setPerson(undefined)
    setEigene(false)
    feed.zuerst(video)
  }

  return (
    <View role="main" style={stil.seite}>
      <View style={[stil.spalte, { maxWidth: breiteBei(hoehe) }]}>
        {alle.length > 0 ? (
          <Blaettern
            ref={seiten}
            eintraege={alle}
            schluessel={schluessel}
            stelle={stelle}
            onStelle={(neue) => {
              setKommentare('')
              feed.zu(neue)
            }}
            seite={(video, vorn) => (
              <Videobild
                video={video}
                weg={vorrat.weg.has(video.id)}
                taten={{
                  ...taten,
                  kommentare: ({ id }) => setKommentare(id),
                  raum: (id) => gehen({ pathname: '/raum/[id]', params: { id } }),
                }}
                pause={pause}
                onPause={() => setPause(!pause)}
                stumm={stumm}
                onStumm={() => setStumm(!stumm)}
              >
                {vorn && vorrat.quelle ? (
                  <Film
                    key={vorrat.quelle.uri}
                    quelle={vorrat.quelle}
                    stumm={stumm}
                    steht={steht}
                    onGenug={vorrat.frei}
                    onFehler={vorrat.abgerissen}
                  />
                ) : null}
              </Videobild>
            )}
          />
        ) : (
          <View style={stil.leer}>
            {feed.laedt ? <ActivityIndicator size="large" color="#fff" /> : <Leer />}
          </View>
        )}
        <Leiste
          meldungen={meldungen}
          onGelesen={(art) => melden('', art)}
          unterwegs={hochladen.unterwegs}
          onEigene={() => setEigene(true)}
          onNeu={hochladen.waehlen}
        />
        {offen && (
          <Kommentare
            key={offen.id}
            video={offen}
            onZahl={(zahl) => feed.aendern(offen.id, { kommentare: zahl })}
            onFehler={melden}
            onZu={() => setKommentare('')}
          />
        )}
      </View>
      <PersonVideos von={person} onWahl={ansehen} onZu={() => setPerson(undefined)} />
      <VideoNeu {...hochladen} />
      {eigene && <Eigene {...hochladen} onWahl={ansehen} onZu={() => setEigene(false)} />}
    </View>
  )
}

/** On a desk films stay upright, and whole. */
const breiteBei = (hoehe: number): number => Math.min(BREITE.formular, Math.max(430, hoehe * 0.62))

function Leer() {
  const pause = useKonto().me?.sichtbarkeit === 'verborgen'
  return (
    <>
      <Schrift role="heading" aria-level={2} art="blatt" farbe="#ffffff" style={stil.mitte}>
        {pause ? t('kv.machst_pause', 'Du machst Pause.') : t('kv.leer', 'Noch keine Videos für dich.')}
      </Schrift>
      <Schrift farbe="#ffffff" style={stil.mitte}>
        {pause
          ? t(
              'kv.machst_pause_text',
              'Fremde sehen deine Videos nicht, und du siehst ihre nicht. Ändern kannst du das im Konto unter «Auf der Suche?».',
            )
          : t(
              'kv.leer_text',
              'Hier erscheinen kurze Videos, die andere für Entdecken freigegeben haben. Zeig doch dein eigenes!',
            )}
      </Schrift>
    </>
  )
}

const stil = StyleSheet.create({
  seite: { flex: 1, backgroundColor: '#000' },
  spalte: { flex: 1, width: '100%', alignSelf: 'center' },
  leer: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: ABSTAND.m, padding: ABSTAND.xxl },
  mitte: { textAlign: 'center' },
})
