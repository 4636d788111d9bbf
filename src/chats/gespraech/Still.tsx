import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { F, R } from '@/shell/thema'

/** Stands in a talk of several until its first message. */
export const Still = ({ text }: { text: string }) => (
  <Schrift farbe="nebel" style={[stil.still, { backgroundColor: F.nacht }]}>
    {text}
  </Schrift>
)

const stil = StyleSheet.create({
  still: {
    alignSelf: 'center',
    marginVertical: ABSTAND.l,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    borderRadius: R.mittel,
    overflow: 'hidden',
    textAlign: 'center',
  },
})
