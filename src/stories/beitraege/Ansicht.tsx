import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { Vollbild } from '@/media/vollbild/Vollbild'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { veroeffentlicht } from '../ansicht/ablauf'
import { Karten } from '../ansicht/Karten'
import { Storybild } from '../ansicht/Storybild'
import type { Bildstand } from '../ansicht/Storyfilm'
import { ganz } from '../ganz'
import type { Beitrag, Story } from '../typen'

interface Props {
  beitrag: Beitrag
  /** No cache gets its picture. */
  einmal: boolean
  onZu: () => void
}

/** One of the member's posts as large as the screen. */
export function Ansicht({ beitrag, einmal, onZu }: Props) {
  // The list need not have all that lies over the picture.
  const { daten = beitrag, fehler, status } = useDaten<Story>(pfad`/me/stories/${beitrag.id}`)
  const story = ganz(daten)
  const { flaeche, messen } = useFlaeche()
  const box = { w: flaeche?.breite ?? 0, h: flaeche?.hoehe ?? 0 }
  const [stand, setStand] = useState<Bildstand>()
  return (
    <Vollbild name={t('mb.ansehen', 'Ansehen')} onZu={onZu}>
      <View {...messen}>
        {flaeche ? (
          <>
            <Storybild
              vorn
              story={story}
              box={box}
              stand={stand}
              steht={false}
              einmal={einmal}
              gezoomt={false}
              transform={[]}
              onStand={(_, neuer) => setStand(neuer)}
            />
            {veroeffentlicht(story) ? <Karten story={story} box={box} /> : null}
          </>
        ) : null}
        {fehler && status !== 404 ? <Hinweis art="fehler" text={fehler} /> : null}
      </View>
      {story.overlay.beschriftung ? (
        <Schrift farbe="#ffffff" style={stil.worte}>
          {story.overlay.beschriftung}
        </Schrift>
      ) : null}
    </Vollbild>
  )
}

const stil = StyleSheet.create({ worte: { padding: ABSTAND.l } })
