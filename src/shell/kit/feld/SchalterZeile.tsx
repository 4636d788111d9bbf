import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Schrift } from '../Schrift'
import { Schalter } from './Schalter'
import { Wahl } from './Wahl'

interface Props {
  label: string
  wert: boolean
  setzen: (wert: boolean) => void
  rolle?: 'switch' | 'checkbox'
  style?: StyleProp<ViewStyle>
}

/** A switch and what a form asks to agree to; a tap on either turns it. Settings have an `Einstellung`. */
export const SchalterZeile = ({ label, wert, setzen, rolle = 'switch', style }: Props) => (
  <Wahl rolle={rolle} an={wert} onPress={() => setzen(!wert)} style={[stil.zeile, style]}>
    <Schalter an={wert} />
    <Schrift groesse={15} style={stil.label}>
      {label}
    </Schrift>
  </Wahl>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 6 },
  label: { flex: 1 },
})
