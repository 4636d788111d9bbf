import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ABSTAND, TIPP } from '../masse'
import { F } from '../thema'
import { Icon, type IconName } from './Icon'
import { Schrift } from './Schrift'
import { Tippflaeche } from './Tippflaeche'

interface Props {
  titel: string
  icon?: IconName
  onPress: () => void
  /** In the middle of a column whose other buttons fill it. */
  mittig?: boolean
  style?: StyleProp<ViewStyle>
}

/** A button that is nothing but its words, perhaps with a sign before them, for the lesser choice beside others. */
export function Textknopf({ titel, icon, onPress, mittig, style }: Props) {
  return (
    <Tippflaeche
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        stil.knopf,
        icon && stil.zeile,
        mittig && stil.mittig,
        pressed && stil.gedrueckt,
        style,
      ]}
    >
      {icon ? <Icon name={icon} size={18} color={F.korallText} /> : null}
      <Schrift art="neben" staerke={700} farbe="korall" style={mittig && stil.text}>
        {titel}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  knopf: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: TIPP },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.xs },
  mittig: { alignSelf: 'center' },
  text: { textAlign: 'center' },
  gedrueckt: { opacity: 0.6 },
})
