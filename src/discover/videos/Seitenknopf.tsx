import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'

export const KNOPFBREITE = 68

interface Props {
  icon: IconName
  text: string
  onPress: () => void
  farbe?: string
  /** For the screen reader, where the text is a number. */
  label?: string
  an?: boolean
}

/** One of the buttons that lie over a film, in a column. */
export const Seitenknopf = ({ icon, text, onPress, farbe = '#ffffff', label = text, an }: Props) => (
  <Tippflaeche role="button" aria-label={label} aria-pressed={an} onPress={onPress} style={stil.knopf}>
    <View style={stil.scheibe}>
      <Icon name={icon} size={24} color={farbe} />
    </View>
    <Schrift art="leiste" farbe="#ffffff" numberOfLines={1} style={stil.text}>
      {text}
    </Schrift>
  </Tippflaeche>
)

const stil = StyleSheet.create({
  knopf: { alignItems: 'center', gap: 2, width: KNOPFBREITE },
  scheibe: {
    width: TIPP,
    height: TIPP,
    borderRadius: TIPP / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(22,10,28,.6)',
  },
  text: {
    // Some languages need a long word here: it reaches into the gaps on both sides.
    maxWidth: KNOPFBREITE + 2 * ABSTAND.s,
    marginHorizontal: -ABSTAND.s,
    textShadowColor: 'rgba(0,0,0,.9)',
    textShadowRadius: 4,
    textShadowOffset: { width: 0, height: 1 },
  },
})
