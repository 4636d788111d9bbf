import { VideoView } from 'expo-video'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useFilm } from '@/media/vollbild/useFilm'
import { adresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'

/** How far a story's picture or film is; a film that can't play leaves its first picture. */
export type Bildstand = 'laedt' | 'da' | 'standbild' | 'fehlt'

interface Props {
  id: string
  /** It shows. The next one only gets its address ahead. */
  vorn: boolean
  steht: boolean
  onStand: (stand: Bildstand) => void
}

export function Storyfilm({ id, vorn, steht, onStand }: Props) {
  const [uri, setUri] = useState('')
  const melden = useEffectEvent(onStand)
  useEffect(() => {
    let gebraucht = true
    api<{ url: string }>(pfad`/stories/${id}/link`).then(
      ({ url }) => gebraucht && setUri(adresse(url)),
      () => gebraucht && melden('standbild'),
    )
    return () => {
      gebraucht = false
    }
  }, [id])
  return vorn && uri ? <Film uri={uri} steht={steht} onStand={onStand} /> : null
}

function Film({ uri, steht, onStand }: { uri: string; steht: boolean; onStand: Props['onStand'] }) {
  const spieler = useFilm(uri)
  const melden = useEffectEvent(onStand)
  useEffect(() => {
    melden('laedt')
    const hoerer = spieler.addListener('statusChange', ({ status }) => {
      if (status === 'error') melden('standbild')
      else if (status !== 'idle') melden(status === 'loading' ? 'laedt' : 'da')
    })
    return () => hoerer.remove()
  }, [spieler])
  useEffect(() => {
    if (steht) spieler.pause()
    else spieler.play()
  }, [spieler, steht])
  return (
    <VideoView
      player={spieler}
      contentFit="contain"
      nativeControls={false}
      onFirstFrameRender={() => onStand('da')}
      style={stil.film}
    />
  )
}

const stil = StyleSheet.create({
  // In a browser a film keeps its own size between two edges.
  film: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', pointerEvents: 'none' },
})
