import { StyleSheet, View } from 'react-native'
import { useKreativ, useSaison } from '../kreativ/kreativ'
import { LookEbene } from './LookEbene'
import { type Bildlage, textbox } from './masse'
import { RahmenEbene } from './RahmenEbene'
import { StickerBild } from './StickerBild'
import { Striche } from './Striche'
import { TextBild } from './TextBild'
import type { Overlay } from './typen'

interface Props extends Partial<Bildlage> {
  ov?: Overlay
  /** The size in which the whole picture is drawn, also where its box cuts it off. */
  w: number
  h: number
}

/** All that lies over a picture, but its own blur. */
export function OverlayEbene({ ov, w, h, left = 0, top = 0 }: Props) {
  return ov && w ? <Ebenen ov={ov} w={w} h={h} left={left} top={top} /> : null
}

function Ebenen({ ov, w, h, left, top }: Required<Props>) {
  const k = useKreativ()
  const emojis = useSaison().sticker_emoji
  const { texte = [], sticker = [], striche = [], filter, verlauf, rahmen } = ov
  const lage = { left, top, width: w, height: h }
  return (
    <>
      <LookEbene filter={filter} verlauf={verlauf} k={k} lage={lage} />
      <View style={[stil.ebene, lage]}>
        {striche.length ? <Striche striche={striche} w={w} h={h} /> : null}
        {rahmen ? <RahmenEbene id={rahmen} w={w} h={h} k={k} /> : null}
        {texte.map((s, i) => {
          const band = k.alle.schriften[s.stil ?? '']?.band
          const { breite, ueber } = textbox(s, w)
          const stelle = band
            ? { left: 0, top: s.y * h - 0.04 * w * (s.groesse ?? 1) }
            : { left: s.x * w - breite / 2, top: s.y * h - ueber }
          return (
            <View key={i} style={[stil.stueck, stelle]}>
              <TextBild s={s} w={w} k={k} />
            </View>
          )
        })}
        {sticker.map((s, i) => (
          <View
            key={i}
            style={[
              stil.punkt,
              { left: s.x * w, top: s.y * h, transform: [{ rotate: `${s.drehung ?? 0}deg` }] },
            ]}
          >
            <View style={[stil.mitte, { width: w * 4, height: w * 4, left: -w * 2, top: -w * 2 }]}>
              <StickerBild s={s} w={w} k={k} emojis={emojis} />
            </View>
          </View>
        ))}
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  ebene: { position: 'absolute', overflow: 'hidden', pointerEvents: 'none' },
  stueck: { position: 'absolute' },
  // No box cuts a sticker, however large it is drawn: it lies around its point.
  punkt: { position: 'absolute', width: 0, height: 0 },
  mitte: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
})
