import { Image } from 'expo-image'
import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { ausgang } from '@/shell/ausgang/ausgang'
import { t } from '@/shell/texte'
import type { Medium } from '../typen'
import { EditorVideo } from '../vollbild/EditorVideo'
import { weichVon } from './weich'

interface Props {
  md: Medium
  w: number
  h: number
}

/** A picture that is on its way, from the device itself, and how much of it has left. */
export function Unterwegs({ md: { id, url, art, overlay }, w, h }: Props) {
  const prozent = useSyncExternalStore(ausgang.hoeren, () =>
    Math.round((ausgang.alle().find((einer) => einer.id === id)?.anteil ?? 0) * 100),
  )
  return (
    <View style={stil.bild}>
      {art === 'video' ? (
        <EditorVideo uri={url} w={w} h={h} />
      ) : (
        <Image source={url} blurRadius={weichVon(overlay)} style={StyleSheet.absoluteFill} />
      )}
      <View
        role="progressbar"
        aria-label={t('app.wird_gesendet', 'Wird gesendet')}
        aria-valuenow={prozent}
        aria-valuemin={0}
        aria-valuemax={100}
        style={stil.schleier}
      >
        <View style={stil.bahn}>
          <View style={[stil.balken, { width: `${prozent}%` }]} />
        </View>
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  bild: { ...StyleSheet.absoluteFill },
  schleier: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'rgba(10,4,14,.35)' },
  bahn: { height: 4, marginHorizontal: 20, borderRadius: 2, backgroundColor: 'rgba(255,255,255,.3)' },
  balken: { height: 4, borderRadius: 2, backgroundColor: '#fff' },
})
