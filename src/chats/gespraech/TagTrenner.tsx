import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { tagText } from '@/shell/schreibweise/zeit'
import { F, R } from '@/shell/thema'

/** Heads the messages of a day. */
export const TagTrenner = ({ at }: { at: string }) => (
  <View style={[stil.tag, { backgroundColor: F.pflaume }]}>
    <Schrift role="heading" aria-level={2} art="klein" staerke={600} farbe="nebel">
      {tagText(at)}
    </Schrift>
  </View>
)

const stil = StyleSheet.create({
  tag: {
    alignSelf: 'center',
    marginVertical: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.xs,
    borderRadius: R.pille,
  },
})
