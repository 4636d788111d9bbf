import { useVideoPlayer, VideoView } from 'expo-video'

interface Props {
  uri: string
  w: number
  h: number
}

/** A video of this device, silent and again and again. */
export function EditorVideo({ uri, w, h }: Props) {
  const spieler = useVideoPlayer(uri, (neuer) => {
    neuer.muted = true
    neuer.loop = true
    neuer.play()
  })
  return <VideoView player={spieler} nativeControls={false} style={{ width: w, height: h }} />
}
