import { Image } from 'expo-image'
import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { ausgang } from '@/shell/ausgang/ausgang'
import { Sendebalken } from '@/shell/kit/bild/Sendebalken'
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
      <Sendebalken prozent={prozent} />
    </View>
  )
}

const stil = StyleSheet.create({
  bild: { ...StyleSheet.absoluteFill },
})
