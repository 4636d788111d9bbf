import { VideoView } from 'expo-video'
import { useFilm } from './useFilm'

interface Props {
  uri: string
  w: number
  h: number
}

/** A video of this device, silent and again and again. */
export function EditorVideo({ uri, w, h }: Props) {
  const spieler = useFilm(uri, true)
  return (
    <VideoView player={spieler} nativeControls={false} contentFit="cover" style={{ width: w, height: h }} />
  )
}
