import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { toentVonSelbst } from '@/platform/ton/vonSelbst'
import { useTonFrei } from '../ton/tonFrei'

interface Props {
  uri: string
  stumm: boolean
  /** It is over, or can't play. */
  onEnde: () => void
}

/** Pimo says the step, once. */
export function Film({ uri, stumm, onEnde }: Props) {
  const leise = !useTonFrei() || stumm || !toentVonSelbst()
  const spieler = useVideoPlayer(uri, (neuer) => {
    neuer.muted = leise
  })
  useEffect(() => {
    Object.assign(spieler, { muted: leise })
  }, [spieler, leise])
  const endet = useEffectEvent(onEnde)
  useEffect(() => {
    const hoerer = [
      spieler.addListener('playToEnd', () => endet()),
      spieler.addListener('statusChange', ({ status }) => status === 'error' && endet()),
    ]
    // Only now: in a browser a player without a view plays nothing.
    spieler.play()
    return () => {
      for (const einer of hoerer) einer.remove()
    }
  }, [spieler])
  return <VideoView player={spieler} contentFit="cover" nativeControls={false} style={stil.film} />
}

const stil = StyleSheet.create({
  // In a browser a film keeps its own size between two edges.
  film: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', pointerEvents: 'none' },
})
