import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { NochNichtDa } from '@/shell/kit/bild/NochNichtDa'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { KNOPFBREITE, Seitenknopf } from './Seitenknopf'
import type { Kurzvideo } from './typen'
import { gruendeText, raumName } from './worte'

interface Taten {
  herz: (video: Kurzvideo) => void
  kommentare: (video: Kurzvideo) => void
  teilen: (video: Kurzvideo) => void
  person: (video: Kurzvideo) => void
  raum: (raum: string) => void
  melden: (video: Kurzvideo) => void
  mehr: (video: Kurzvideo) => void
}

interface Props {
  video: Kurzvideo
  /** Deleted, or no longer for this member, since it came into the list. */
  weg: boolean
  taten: Taten
  pause: boolean
  onPause: () => void
  stumm: boolean
  onStumm: () => void
  /** The film, where this is the video that shows. */
  children?: ReactNode
}

/** A short video as it fills the screen, with all that one can do with it. */
export function Videobild({ video, weg, taten, pause, onPause, stumm, onStumm, children }: Props) {
  const { token } = useKonto()
  const { height: hoehe } = useWindowDimensions()
  const rand = useSafeAreaInsets().bottom
  const { name, text, raum, eigen, oeffentlich, herzen, mein_herz, kommentare = 0 } = video
  const gruende = gruendeText(video)
  const [da, setDa] = useState(false)
  if (weg)
    return (
      <View style={stil.seite}>
        <NochNichtDa grund={t('kv.fehlt', 'Dieses Video ist nicht mehr da.')} />
      </View>
    )
  return (
    <View role="article" aria-label={[name, text].filter(Boolean).join(': ')} style={stil.seite}>
      {/* Below the film, which may begin before the picture has come. */}
      {da ? null : <NochNichtDa />}
      <Schutzbild
        quelle={bildQuelle(video.vorschau, token)}
        onDa={() => setDa(true)}
        style={StyleSheet.absoluteFill}
      />
      {children}
      <Pressable
        role="button"
        aria-label={pause ? t('kv.abspielen', 'Abspielen') : t('kv.pause', 'Pause')}
        onPress={onPause}
        style={[StyleSheet.absoluteFill, stil.mitte]}
      >
        {pause && <Icon name="play" size={72} color="rgba(255,255,255,.85)" />}
      </Pressable>
      <LinearGradient colors={['transparent', 'rgba(0,0,0,.75)']} style={stil.schatten} />
      <View style={[stil.unten, { bottom: ABSTAND.xl + rand }]}>
        <View style={stil.worte}>
          <Tippflaeche role="button" onPress={() => taten.person(video)} style={stil.name}>
            <Schrift staerke={700} farbe="#ffffff">{`@ ${name}`}</Schrift>
          </Tippflaeche>
          {text ? (
            <Schrift art="neben" farbe="#ffffff">
              {text}
            </Schrift>
          ) : null}
          {gruende ? (
            <Schrift art="klein" farbe="#ffffff">
              {gruende}
            </Schrift>
          ) : null}
          {raum && (
            <Tippflaeche role="link" onPress={() => taten.raum(raum)} style={stil.raum}>
              <Schrift art="neben" staerke={600} farbe="#ffffff" numberOfLines={1}>
                {`⬡ ${t('kv.zum_raum', 'Zum Raum {raum}', { raum: raumName(raum) })}`}
              </Schrift>
            </Tippflaeche>
          )}
        </View>
        <View style={[stil.knoepfe, { width: KNOPFBREITE * spaltenBei(hoehe) }]}>
          <Seitenknopf
            icon={mein_herz ? 'heart' : 'heart-outline'}
            farbe={mein_herz ? F.korall : undefined}
            text={String(herzen)}
            label={`${t('kv.herz', 'Gefällt mir')}, ${herzen}`}
            an={mein_herz}
            onPress={() => taten.herz(video)}
          />
          <Seitenknopf
            icon="chatbubble-ellipses-outline"
            text={String(kommentare)}
            label={`${t('kv.kommentare', 'Kommentare')}, ${kommentare}`}
            onPress={() => taten.kommentare(video)}
          />
          {oeffentlich && (
            <Seitenknopf
              icon="share-social-outline"
              text={t('kv.teilen', 'Teilen')}
              onPress={() => taten.teilen(video)}
            />
          )}
          <Seitenknopf
            icon="person-outline"
            text={t('kv.profil', 'Profil')}
            onPress={() => taten.person(video)}
          />
          {!eigen && (
            <>
              <Seitenknopf
                icon="flag-outline"
                text={t('kv.melden', 'Melden')}
                onPress={() => taten.melden(video)}
              />
              <Seitenknopf
                icon="ellipsis-horizontal"
                text={t('kv.mehr', 'Mehr')}
                onPress={() => taten.mehr(video)}
              />
            </>
          )}
          <Seitenknopf
            icon={stumm ? 'volume-mute' : 'volume-high'}
            text={stumm ? t('kv.ton_an', 'Ton an') : t('kv.ton_aus', 'Ton aus')}
            onPress={onStumm}
          />
        </View>
      </View>
    </View>
  )
}

/** Beside each other where a phone lies on its side: all of them stay below the screen's upper bar. */
const spaltenBei = (hoehe: number): number => Math.ceil(7 / Math.max(1, Math.floor((hoehe - 100) / 72)))

const stil = StyleSheet.create({
  seite: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  mitte: { alignItems: 'center', justifyContent: 'center' },
  schatten: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '45%', pointerEvents: 'none' },
  unten: {
    position: 'absolute',
    left: ABSTAND.l,
    right: ABSTAND.s,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: ABSTAND.s,
    pointerEvents: 'box-none',
  },
  worte: { flex: 1, gap: ABSTAND.s, alignItems: 'flex-start', pointerEvents: 'box-none' },
  name: { minHeight: TIPP, justifyContent: 'flex-end' },
  raum: {
    minHeight: TIPP,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: ABSTAND.l,
    borderRadius: R.pille,
    backgroundColor: 'rgba(22,10,28,.7)',
  },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ABSTAND.m, pointerEvents: 'box-none' },
})
