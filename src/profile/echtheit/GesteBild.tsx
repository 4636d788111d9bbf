import { StyleSheet, View } from 'react-native'
import { Bildtext } from '@/shell/kit/bild/Bildtext'
import type { GesteBild as Bild } from '../typen'

/** A face with a hand where the gesture puts it. */
export const GesteBild = ({ bild: { gesicht, hand, wo = '' } }: { bild: Bild }) => (
  <View aria-hidden style={stil.feld}>
    <Bildtext style={stil.gesicht}>{gesicht || '🙂'}</Bildtext>
    {hand ? <Bildtext style={[stil.hand, HAND[wo] ?? HAND.seite]}>{hand}</Bildtext> : null}
  </View>
)

const HAND: Record<string, object> = {
  oben: { left: 22, top: -6 },
  unten: { left: 22, bottom: -10 },
  seite: { right: -4, top: 26 },
  ohr: { right: -2, top: 16 },
  kinn: { left: 34, bottom: -4 },
}

const stil = StyleSheet.create({
  feld: { width: 84, height: 84, alignSelf: 'center' },
  gesicht: { position: 'absolute', top: 12, left: 12, fontSize: 52, lineHeight: 62 },
  hand: { position: 'absolute', fontSize: 30, lineHeight: 36 },
})
