import { useVideoPlayer, VideoView } from 'expo-video'
import { StyleSheet } from 'react-native'
import { R } from '@/shell/thema'

/** It plays when the member starts it. */
export const BetriebVideo = ({ uri }: { uri: string }) => (
  <VideoView player={useVideoPlayer(uri)} contentFit="contain" style={stil.film} />
)

const stil = StyleSheet.create({
  film: { width: 300, height: 170, borderRadius: R.gross, overflow: 'hidden', backgroundColor: '#000' },
})
