import { VideoView } from 'expo-video'
import { StyleSheet, View } from 'react-native'
import { bildlage } from '../overlay/masse'
import { OverlayEbene } from '../overlay/OverlayEbene'
import type { Medium } from '../typen'
import { useFilm } from './useFilm'
import { useFlaeche } from './useFlaeche'
import { Vollbild } from './Vollbild'

interface Props {
  md: Medium
  /** Needs no sign-in. */
  uri: string
  onZu: () => void
}

/** Plays a video at once, with the platform's own controls; a live photo without sound, again and again. */
export function VideoVollbild({ md, uri, onZu }: Props) {
  const spieler = useFilm(uri, md.live)
  const { flaeche, messen } = useFlaeche()
  return (
    <Vollbild onZu={onZu}>
      <View {...messen}>
        <VideoView player={spieler} contentFit="contain" style={stil.video} />
        {flaeche ? (
          <View style={stil.darueber}>
            <OverlayEbene ov={md.overlay} {...bildlage(md, { w: flaeche.breite, h: flaeche.hoehe }, true)} />
          </View>
        ) : null}
      </View>
    </Vollbild>
  )
}

const stil = StyleSheet.create({
  video: { flex: 1 },
  darueber: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
