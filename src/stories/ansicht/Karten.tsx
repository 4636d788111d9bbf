import { StyleSheet, View } from 'react-native'
import { stelle } from '@/media/kreativ/story/masse'
import { StickerAnsicht } from '@/media/kreativ/story/StickerAnsicht'
import { bildlage } from '@/media/overlay/masse'
import { useGehen } from '@/shell/useGehen'
import type { GanzeStory } from '../ganz'
import { istKarte } from '../istKarte'

interface Props {
  story: GanzeStory
  box: { w: number; h: number }
  /** Missing on the member's own: there they only see what others have answered. */
  onStimme?: (antwort: number) => void
  onFrage?: () => void
}

/** What can be tapped on a story: above the layer that takes all other touches. */
export function Karten({ story, box, onStimme, onFrage }: Props) {
  const gehen = useGehen()
  const { left, top, w, h } = bildlage(story, box, true)
  const karten = (story.overlay.sticker ?? []).filter(istKarte)
  return (
    <View style={[stil.bild, { left, top, width: w, height: h }]}>
      {karten.map((s, i) => (
        <View key={i} style={[stelle(s, { w, h }), stil.mitte]}>
          <StickerAnsicht
            s={s}
            stimme={story.meine_stimme}
            ergebnis={story.umfrage?.stimmen}
            onStimme={onStimme}
            onFrage={onFrage}
            onKommMit={
              s.art === 'komm_mit'
                ? () => gehen({ pathname: '/erlebnis/[id]', params: { id: s.erlebnis_id } })
                : undefined
            }
          />
        </View>
      ))}
    </View>
  )
}

const stil = StyleSheet.create({
  bild: { position: 'absolute', zIndex: 3, pointerEvents: 'box-none' },
  mitte: { alignItems: 'center' },
})
