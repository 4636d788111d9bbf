import { ScrollView, StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'

/** What was written to a picture that opens once, below it. */
export const Bildworte = ({ worte }: { worte: string }) => (
  <ScrollView tabIndex={0} style={stil.worte}>
    <Schrift farbe="#ffffff" style={stil.mitte}>
      {worte}
    </Schrift>
  </ScrollView>
)

const stil = StyleSheet.create({
  // However much it says, the picture keeps its room.
  worte: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: 132,
    marginVertical: ABSTAND.m,
    paddingHorizontal: ABSTAND.l,
  },
  mitte: { textAlign: 'center' },
})
