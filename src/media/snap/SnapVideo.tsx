import { VideoView } from 'expo-video'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { type Quelle, useGeschuetzt } from '@/platform/medien/geschuetzt'
import { useFilm } from '../vollbild/useFilm'

interface Props {
  quelle: Quelle
  pause: boolean
  /** It begins, and lasts so many seconds; 0 where the player can't tell. */
  onStart: (sekunden: number) => void
  onEnde: () => void
  onFehler: () => void
}

/** The film of a snap, once from beginning to end. */
export function SnapVideo(props: Props) {
  const quelle = useGeschuetzt(props.quelle, { einmal: true, onFehler: props.onFehler })
  return quelle ? <Film {...props} quelle={quelle} /> : null
}

function Film({ quelle, pause, onStart, onEnde, onFehler }: Props) {
  const spieler = useFilm(quelle)
  const beginnt = useEffectEvent(() => onStart(Number.isFinite(spieler.duration) ? spieler.duration : 0))
  const endet = useEffectEvent(onEnde)
  const fehlt = useEffectEvent(onFehler)
  useEffect(() => {
    let bereit = false
    const stand = spieler.addListener('statusChange', ({ status }) => {
      if (status === 'error') fehlt()
      if (status !== 'readyToPlay' || bereit) return
      bereit = true
      beginnt()
    })
    const ende = spieler.addListener('playToEnd', () => endet())
    return () => {
      stand.remove()
      ende.remove()
    }
  }, [spieler])
  useEffect(() => {
    if (pause) spieler.pause()
    else spieler.play()
  }, [spieler, pause])
  return <VideoView player={spieler} contentFit="contain" nativeControls={false} style={stil.film} />
}

const stil = StyleSheet.create({
  // In a browser a film keeps its own size between two edges.
  film: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', pointerEvents: 'none' },
})
