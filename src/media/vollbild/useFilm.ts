import { useVideoPlayer, type VideoPlayer } from 'expo-video'
import { useEffect } from 'react'
import type { Quelle } from '@/platform/medien/geschuetzt'
import { toentVonSelbst } from '@/platform/ton/vonSelbst'
import { useTonFrei } from '@/shell/ton/tonFrei'

/** A player that begins by itself, without a sound during a call; `still` never has one, and plays again and again. */
export function useFilm(quelle: string | Quelle, still = false) {
  const stumm = !useTonFrei() || still || !toentVonSelbst()
  const spieler = useVideoPlayer(quelle, (neuer) => {
    neuer.muted = stumm
    neuer.loop = still
  })
  useEffect(() => stummen(spieler, stumm), [spieler, stumm])
  // Only now: in a browser a player without a view plays nothing.
  useEffect(() => spieler.play(), [spieler])
  return spieler
}

function stummen(spieler: VideoPlayer, stumm: boolean): void {
  spieler.muted = stumm
}
