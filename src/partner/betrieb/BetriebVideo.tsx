import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { R } from '@/shell/thema'
import { useTonFrei } from '@/shell/ton/tonFrei'

/** It plays when the member starts it. */
export function BetriebVideo({ uri }: { uri: string }) {
  const stumm = !useTonFrei()
  const spieler = useVideoPlayer(uri)

  useEffect(() => {
    Object.assign(spieler, { muted: stumm })
  }, [spieler, stumm])

  return <VideoView player={spieler} contentFit="contain" style={stil.film} />
}

const stil = StyleSheet.create({
  film: { width: 300, height: 170, borderRadius: R.gross, overflow: 'hidden', backgroundColor: '#000' },
})
