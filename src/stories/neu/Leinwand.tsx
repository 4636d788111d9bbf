import { StyleSheet, View } from 'react-native'
import { GanzesBild } from '@/media/kreativ/story/GanzesBild'
import { textmass } from '@/media/kreativ/story/masse'
import { StickerAnsicht } from '@/media/kreativ/story/StickerAnsicht'
import { TextAnsicht } from '@/media/kreativ/story/TextAnsicht'
import type { Storysticker } from '@/media/kreativ/story/typen'
import { Ziehbar } from '@/media/kreativ/story/Ziehbar'
import { bildlage } from '@/media/overlay/masse'
import { EditorVideo } from '@/media/vollbild/EditorVideo'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { t } from '@/shell/texte'
import type { Storyteil } from './entwurf'

interface Props {
  teil: Storyteil
  aendern: (neu: (teil: Storyteil) => Storyteil) => void
  onText: (nr: number) => void
}

/** The picture as the others will see it; what lies on it can be dragged. */
export function Leinwand({ teil, aendern, onText }: Props) {
  const { flaeche, messen } = useFlaeche()
  const { medium, texte, sticker } = teil
  const box = { w: flaeche?.breite ?? 0, h: flaeche?.hoehe ?? 0 }
  const { left, top, w, h } = bildlage({ width: medium.breite, height: medium.hoehe }, box, true)
  const bild = [stil.bild, { left, top, width: w, height: h }]
  return (
    <View {...messen}>
      {medium.art === 'foto' ? (
        <GanzesBild quelle={{ uri: medium.uri }} />
      ) : w ? (
        <View style={bild}>
          <EditorVideo key={medium.uri} uri={medium.uri} w={w} h={h} />
        </View>
      ) : null}
      <View style={bild}>
        {texte.map((e, i) => (
          <Ziehbar
            key={`t${i}`}
            name={e.text}
            {...e}
            box={{ w, h }}
            breite={textmass(e).breite}
            onMove={(x, y) =>
              aendern((bisher) => ({ ...bisher, texte: bisher.texte.with(i, { ...e, x, y }) }))
            }
            onTap={() => onText(i)}
          >
            <TextAnsicht e={e} />
          </Ziehbar>
        ))}
        {sticker.map((s, i) => (
          <Ziehbar
            key={`s${i}`}
            name={t('story.sticker_weg', '{was} entfernen', { was: nameVon(s) })}
            {...s}
            box={{ w, h }}
            onMove={(x, y) =>
              aendern((bisher) => ({ ...bisher, sticker: bisher.sticker.with(i, { ...s, x, y }) }))
            }
            onTap={() => aendern((bisher) => ({ ...bisher, sticker: bisher.sticker.toSpliced(i, 1) }))}
          >
            <StickerAnsicht s={s} />
          </Ziehbar>
        ))}
      </View>
    </View>
  )
}

function nameVon(s: Storysticker): string {
  if (s.art === 'umfrage') return s.umfrage.frage
  if (s.art === 'frage') return s.frage
  return (s.art === 'ort' && s.name) || t('ui.st_komm_mit', 'Komm mit!')
}

const stil = StyleSheet.create({ bild: { position: 'absolute', pointerEvents: 'box-none' } })
