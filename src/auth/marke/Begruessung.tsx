import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Schrift } from '@/shell/kit/Schrift'
import { Titel } from '@/shell/kit/seite/Titel'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'

interface Props {
  /** The first letter of who speaks. */
  von: string
  titel: string
  text: string
  children?: ReactNode
}

/** The first words to a new person, said rather than written. */
export const Begruessung = ({ von, titel, text, children }: Props) => (
  <View style={stil.zeile}>
    <View aria-hidden style={stil.bild}>
      <Farbverlauf />
      <Schrift allowFontScaling={false} staerke={800} farbe="#fff">
        {von}
      </Schrift>
    </View>
    <View style={[stil.blase, { backgroundColor: F.pflaume }]}>
      <Titel text={titel} unter={text} />
      {children}
    </View>
  </View>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'flex-start', gap: ABSTAND.m },
  bild: {
    width: 40,
    height: 40,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  blase: { flex: 1, padding: ABSTAND.l, borderRadius: R.mittel, borderTopLeftRadius: 4 },
})
