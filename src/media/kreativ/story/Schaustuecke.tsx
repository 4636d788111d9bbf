import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { adresse } from '@/shell/daten/adresse'
import { Karte } from '@/shell/kit/Karte'
import { useFlaeche } from '../../vollbild/useFlaeche'
import { GanzesBild } from './GanzesBild'
import { StickerAnsicht } from './StickerAnsicht'
import { TextAnsicht } from './TextAnsicht'
import { TextStatus } from './TextStatus'
import type { Storysticker } from './typen'
import { Ziehbar } from './Ziehbar'

const ORT = { x: 0.5, y: 0.5 }

const STICKER: Storysticker[] = [
  { ...ORT, art: 'ort', name: 'Seebad Enge' },
  { ...ORT, art: 'frage', frage: 'Wohin am Wochenende?' },
  { ...ORT, art: 'raum', raum: 'kochen' },
  { ...ORT, art: 'komm_mit', erlebnis_id: '1' },
]

const UMFRAGE: Storysticker = {
  ...ORT,
  art: 'umfrage',
  umfrage: { frage: 'Berg oder See?', optionen: ['Berg', 'See', 'Beides'] },
}

/** What stories are made of, for the developers' page. */
export function Schaustuecke() {
  const { flaeche, messen } = useFlaeche()
  const [ort, setOrt] = useState(ORT)
  const [gross, setGross] = useState(false)
  const [stimme, setStimme] = useState<number>()
  return (
    <Karte titel="Storys">
      <View style={stil.bild}>
        <GanzesBild quelle={{ uri: adresse('/kreativ/sticker/berge.webp') }} />
        <View onLayout={messen.onLayout} style={StyleSheet.absoluteFill}>
          <Ziehbar
            {...ort}
            box={{ w: flaeche?.breite ?? 0, h: flaeche?.hoehe ?? 0 }}
            onMove={(x, y) => setOrt({ x, y })}
            onTap={() => setGross(!gross)}
          >
            <TextAnsicht e={{ ...ort, text: 'Zieh mich', farbe: '#ffc857', groesse: gross ? 1.5 : 1 }} />
          </Ziehbar>
        </View>
      </View>
      <View style={stil.bild}>
        <TextStatus ts={{ text: 'Heute am See, wer kommt mit?', schrift: 'serif' }} />
      </View>
      {STICKER.map((s) => (
        <StickerAnsicht key={s.art} s={s} />
      ))}
      <StickerAnsicht s={UMFRAGE} stimme={stimme} ergebnis={[2, 1]} onStimme={setStimme} />
    </Karte>
  )
}

const stil = StyleSheet.create({ bild: { height: 220, overflow: 'hidden', borderRadius: 14 } })
