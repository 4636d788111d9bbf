import { VideoView } from 'expo-video'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { filmquelle } from '@/media/vollbild/filmquelle'
import { useFilm } from '@/media/vollbild/useFilm'
import { type Quelle, useGeschuetzt } from '@/platform/medien/geschuetzt'
import { pfad } from '@/shell/daten/pfad'
import type { Story } from '../typen'

/** How far a story's picture or film is; a film that can't play leaves its first picture. */
export type Bildstand = 'laedt' | 'da' | 'standbild' | 'fehlt'

interface Props {
  story: Pick<Story, 'id' | 'link'>
  /** It shows. The next one only gets its address ahead. */
  vorn: boolean
  steht: boolean
  onStand: (stand: Bildstand) => void
}

export function Storyfilm({ story: { id, link }, vorn, steht, onStand }: Props) {
  const [quelle, setQuelle] = useState<Quelle>()
  const melden = useEffectEvent(onStand)
  useEffect(() => {
    let gebraucht = true
    filmquelle(pfad`/stories/${id}/medien`, link).then(
      (neue) => gebraucht && setQuelle(neue),
      () => gebraucht && melden('standbild'),
    )
    return () => {
      gebraucht = false
    }
  }, [id, link])
  const spielbar = useGeschuetzt(quelle, { einmal: true, onFehler: () => onStand('standbild') })
  return vorn && spielbar ? <Film quelle={spielbar} steht={steht} onStand={onStand} /> : null
}

function Film({ quelle, steht, onStand }: Pick<Props, 'steht' | 'onStand'> & { quelle: Quelle }) {
  const spieler = useFilm(quelle)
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
