import { useVideoPlayer } from 'expo-video'
import { useEffect } from 'react'

/** A player that begins by itself; `still` plays without sound, again and again. */
export function useFilm(uri: string, still = false) {
  const spieler = useVideoPlayer(uri, (neuer) => {
    neuer.muted = still
    neuer.loop = still
  })
  // Only now: in a browser a player without a view plays nothing.
  useEffect(() => spieler.play(), [spieler])
  return spieler
}
