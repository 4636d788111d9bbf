import { VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'
import { useFilm } from './useFilm'
import { Vollbild } from './Vollbild'

interface Props {
  /** Needs no sign-in. */
  uri: string
  onZu: () => void
}

/** Plays a video at once, with the platform's own controls. */
export function VideoVollbild({ uri, onZu }: Props) {
  const spieler = useFilm(uri)
  return (
    <Vollbild onZu={onZu}>
      <VideoView player={spieler} contentFit="contain" style={stil.video} />
    </Vollbild>
  )
}

const stil = StyleSheet.create({ video: { flex: 1 } })
