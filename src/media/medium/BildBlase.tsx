import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { adresse } from '@/shell/daten/adresse'
import { useTun } from '@/shell/daten/useTun'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { datumText, laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { bildlage } from '../overlay/masse'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { FotoVollbild } from '../vollbild/FotoVollbild'
import { VideoVollbild } from '../vollbild/VideoVollbild'
import { bildMasse } from './bildMasse'
import { laedtNicht } from './laedtNicht'
import { istUnterwegs } from './lage'
import type { MediumProps } from './MediumAnsicht'
import { mediumLink } from './mediumLink'
import { Unterwegs } from './Unterwegs'
import { useBildQuelle } from './useBildQuelle'
import { weichVon } from './weich'
import { Zurueckhalten } from './Zurueckhalten'

type Offen = { art: 'foto' } | { art: 'video'; uri: string }

/** A picture in the talk, with what lies over it. */
export function BildBlase({ md, onFehler, zeit, raster, plus, onOeffnen, onLongPress }: MediumProps) {
  const { id, art, dauer, live } = md
  const [offen, setOffen] = useState<Offen>()
  const { tu } = useTun()
  const { w, h } = bildMasse(md, useWindowDimensions(), raster)
  const unterwegs = istUnterwegs(md)
  // What the member has just sent stands there until the back end's own picture is loaded.
  const [eigenes] = useState(unterwegs && art === 'foto' ? md : undefined)

  const zeigen = () => {
    if (onOeffnen) return onOeffnen()
    if (art !== 'video') return setOffen({ art: 'foto' })
    tu(async () => {
      await mediumLink(id).then(
        (url) => setOffen({ art: 'video', uri: adresse(url) }),
        (fehler: Error) => onFehler(fehler.message),
      )
    })
  }

  return (
    <View style={{ width: w }}>
      <Pressable
        role="button"
        aria-label={art === 'video' ? t('cm.video', 'Video') : t('cm.foto', 'Foto')}
        disabled={unterwegs}
        onPress={zeigen}
        delayLongPress={300}
        onLongPress={onLongPress}
        style={({ pressed }) => [
          stil.box,
          { width: w, height: h, borderRadius: raster ? 10 : 14, backgroundColor: F.nacht },
          pressed && stil.gedrueckt,
        ]}
      >
        {unterwegs ? <Unterwegs md={md} w={w} h={h} /> : <Bild key={id} md={md} eigenes={eigenes} />}
        <OverlayEbene ov={md.overlay} {...bildlage(md, { w, h })} />
        {art === 'video' ? (
          <View style={stil.mitte}>
            <View style={stil.spielen}>
              <Icon name="play" size={raster ? 20 : 28} color="#fff" />
            </View>
          </View>
        ) : null}
        {art === 'video' && dauer ? <Marke text={`▶ ${laufzeit(dauer)}`} style={stil.untenLinks} /> : null}
        {live ? <Marke text="LIVE" style={stil.obenLinks} /> : null}
        {md.bald_weg && !raster ? (
          <Marke
            text={`⏳ ${t('cm.bald_weg', 'wird am {d} gelöscht', { d: datumText(md.weg_am) })}`}
            style={stil.obenRechts}
          />
        ) : null}
        {plus ? (
          <View style={[stil.mitte, stil.mehr]}>
            <Schrift art="titel" farbe="#ffffff">
              +{plus}
            </Schrift>
          </View>
        ) : null}
        {zeit ? (
          <LinearGradient colors={['transparent', 'rgba(10,4,14,.7)']} style={stil.zeit}>
            {zeit}
          </LinearGradient>
        ) : null}
      </Pressable>
      {unterwegs ? <Zurueckhalten id={id} /> : null}
      {offen?.art === 'foto' ? <FotoVollbild md={md} onZu={() => setOffen(undefined)} /> : null}
      {offen?.art === 'video' ? (
        <VideoVollbild md={md} uri={offen.uri} onZu={() => setOffen(undefined)} />
      ) : null}
    </View>
  )
}

function Bild({ md, eigenes }: { md: Medium; eigenes?: Medium }) {
  const { id, url, art, overlay, speichern = false } = md
  const weg = art === 'video' ? `${url}?v=vorschau` : url
  const { quelle, fehler, kaputt } = useBildQuelle(weg, id, speichern)
  if (kaputt) {
    return (
      <View style={stil.mitte}>
        <Schrift art="neben" farbe="nebel" style={stil.kaputt}>
          {laedtNicht()}
        </Schrift>
      </View>
    )
  }
  return (
    <>
      {eigenes ? (
        <Image
          source={eigenes.url}
          accessibilityLabel=""
          blurRadius={weichVon(eigenes.overlay)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <Schutzbild
        quelle={quelle}
        weich={weichVon(overlay)}
        onFehler={fehler}
        style={StyleSheet.absoluteFill}
      />
    </>
  )
}

const Marke = ({ text, style }: { text: string; style: object }) => (
  <View style={[stil.marke, style]}>
    <Schrift art="leiste" farbe="#ffffff">
      {text}
    </Schrift>
  </View>
)

const stil = StyleSheet.create({
  box: { overflow: 'hidden' },
  gedrueckt: { opacity: 0.85 },
  mitte: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  kaputt: { padding: 16, textAlign: 'center' },
  spielen: { padding: 10, paddingLeft: 13, borderRadius: 99, backgroundColor: 'rgba(10,4,14,.55)' },
  marke: {
    position: 'absolute',
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: 'rgba(10,4,14,.6)',
  },
  untenLinks: { left: 8, bottom: 8 },
  obenLinks: { left: 8, top: 8 },
  obenRechts: { right: 8, top: 8 },
  mehr: { backgroundColor: 'rgba(10,4,14,.55)' },
  zeit: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 18,
    paddingHorizontal: 9,
    paddingBottom: 5,
  },
})
