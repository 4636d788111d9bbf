import { useRef, useState } from 'react'
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { RASTER } from '@/platform/raster'
import { adresse } from '@/shell/daten/adresse'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { useTun } from '@/shell/daten/useTun'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { GrossesBild } from '../medium/GrossesBild'
import { mediumLink } from '../medium/mediumLink'
import { weichVon } from '../medium/weich'
import { bildlage } from '../overlay/masse'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { MediumKnoepfe } from '../vollbild/MediumKnoepfe'
import { useFlaeche } from '../vollbild/useFlaeche'
import { VideoVollbild } from '../vollbild/VideoVollbild'
import { Vollbild } from '../vollbild/Vollbild'

interface Props {
  medien: readonly Medium[]
  start: number
  onZu: () => void
}

/** The pictures of an album, one beside the other. */
export function AlbumGalerie({ medien, start, onZu }: Props) {
  const { width } = useWindowDimensions()
  const [stelle, setStelle] = useState(start)
  const [meldung, setMeldung] = useState('')
  const [film, setFilm] = useState<{ md: Medium; uri: string }>()
  const liste = useRef<FlatList<Medium>>(null)
  const { tu } = useTun()
  const { flaeche, messen } = useFlaeche()
  const n = medien.length
  const dieses = medien[Math.min(stelle, n - 1)]

  function gerollt({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const neue = Math.min(n - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / width)))
    if (neue === stelle) return
    setStelle(neue)
    setMeldung('')
  }

  // A mouse can neither swipe nor drag.
  const blaettern = (nach: number) => liste.current?.scrollToIndex({ index: nach, animated: true })

  const abspielen = (md: Medium) =>
    tu(() =>
      mediumLink(md.id).then(
        (url) => setFilm({ md, uri: adresse(url) }),
        (fehler: Error) => setMeldung(fehler.message),
      ),
    )

  return (
    <Vollbild
      name={t('cm.album', 'Album')}
      onZu={onZu}
      links={
        <View style={stil.stelle}>
          <Rundknopf
            aufBild
            icon="chevron-back"
            label={t('g.zurueck', 'Zurück')}
            disabled={stelle === 0}
            onPress={() => blaettern(stelle - 1)}
          />
          <View aria-live="polite">
            <Schrift farbe="#ffffff">{`${stelle + 1} / ${n}`}</Schrift>
          </View>
          <Rundknopf
            aufBild
            icon="chevron-forward"
            label={t('g.weiter', 'Weiter')}
            disabled={stelle === n - 1}
            onPress={() => blaettern(stelle + 1)}
          />
        </View>
      }
      knoepfe={dieses ? <MediumKnoepfe md={dieses} onMeldung={setMeldung} /> : null}
      meldung={meldung}
    >
      <View {...messen}>
        {flaeche ? (
          <FlatList
            ref={liste}
            horizontal
            pagingEnabled
            data={medien}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => (
              <Seite md={item} masse={{ width, height: flaeche.hoehe }} onAbspielen={abspielen} />
            )}
            getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
            initialScrollIndex={start}
            initialNumToRender={1}
            windowSize={3}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={50}
            onScroll={gerollt}
            style={RASTER.liste}
          />
        ) : null}
      </View>
      {film ? <VideoVollbild {...film} onZu={() => setFilm(undefined)} /> : null}
    </Vollbild>
  )
}

interface SeiteProps {
  md: Medium
  masse: { width: number; height: number }
  onAbspielen: (md: Medium) => void
}

function Seite({ md, masse, onAbspielen }: SeiteProps) {
  const { token } = useKonto()
  const video = md.art === 'video'
  const bild = (
    <GrossesBild
      quelle={bildQuelle(video ? `${md.url}?v=vorschau` : md.url, token)}
      label={video ? t('cm.video', 'Video') : t('cm.foto', 'Foto')}
      weich={weichVon(md.overlay)}
      masse={masse}
    >
      <OverlayEbene ov={md.overlay} {...bildlage(md, { w: masse.width, h: masse.height }, true)} />
    </GrossesBild>
  )
  if (!video) return <View style={RASTER.zelle}>{bild}</View>
  return (
    <Pressable role="button" onPress={() => onAbspielen(md)} style={RASTER.zelle}>
      {bild}
      <View style={stil.mitte}>
        <Icon name="play-circle" size={72} color="rgba(255,255,255,.9)" />
      </View>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  stelle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mitte: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
