import { useVideoPlayer } from 'expo-video'
import { useEffect } from 'react'
import { tonFrei } from '@/shell/ton/tonFrei'

/** A player that begins by itself, without a sound during a call; `still` never has one, and plays again and again. */
export function useFilm(uri: string, still = false) {
  const spieler = useVideoPlayer(uri, (neuer) => {
    neuer.muted = still || !tonFrei()
    neuer.loop = still
  })
  // Only now: in a browser a player without a view plays nothing.
  useEffect(() => spieler.play(), [spieler])
  return spieler
}
