import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { type Quelle, useGeschuetzt } from '@/platform/medien/geschuetzt'
import { useTonFrei } from '@/shell/ton/tonFrei'

/** So far ahead a film has enough of the line for others to have their turn. */
const GENUG_S = 10
const TAKT_MS = 300

interface Props {
  quelle: Quelle
  stumm: boolean
  steht: boolean
  /** It has what it needs of the line. */
  onGenug: () => void
  onFehler: () => void
}

/** The video that shows. Until it begins one sees the picture below. */
export function Film({ quelle, ...wie }: Props) {
  const spielbar = useGeschuetzt(quelle, { einmal: true, onFehler: wie.onFehler })
  return spielbar ? <Spieler quelle={spielbar} {...wie} /> : null
}

/** The one player. */
function Spieler({ quelle, stumm, steht, onGenug, onFehler }: Props) {
  const leise = !useTonFrei() || stumm
  const spieler = useVideoPlayer(quelle, (neuer) => {
    neuer.loop = true
    neuer.muted = leise
  })

  useEffect(() => {
    Object.assign(spieler, { muted: leise })
  }, [spieler, leise])
  useEffect(() => {
    if (steht) spieler.pause()
    else spieler.play()
  }, [spieler, steht])
  // A browser holds only so many films, and else lets go of one when it likes.
  useLayoutEffect(() => () => void spieler.replaceAsync(null).catch(() => undefined), [spieler])

  const fehler = useEffectEvent(onFehler)
  useEffect(() => {
    const hoerer = spieler.addListener('statusChange', ({ status }) => status === 'error' && fehler())
    return () => hoerer.remove()
  }, [spieler])

  const genug = useEffectEvent(onGenug)
  useEffect(() => {
    const uhr = setInterval(() => {
      const { duration, bufferedPosition, currentTime } = spieler
      if (!duration || bufferedPosition < Math.min(duration - 0.5, currentTime + GENUG_S)) return
      clearInterval(uhr)
      genug()
    }, TAKT_MS)
    return () => clearInterval(uhr)
  }, [spieler])

  return (
    <VideoView
      player={spieler}
      contentFit="cover"
      nativeControls={false}
      // Android's other kind doesn't move along with what scrolls.
      surfaceType="textureView"
      style={stil.film}
    />
  )
}

const stil = StyleSheet.create({
  // In a browser a film keeps its own size between two edges.
  film: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', pointerEvents: 'none' },
})
