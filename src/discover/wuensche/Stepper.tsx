import { StyleSheet, View } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  label: string
  wert: number
  einheit: string
  min: number
  max: number
  /** Makes the new number of the one that holds by then. */
  onChange: (schritt: (wert: number) => number) => void
}

/** A number that goes up and down one by one. */
export const Stepper = ({ label, wert, einheit, min, max, onChange }: Props) => (
  <View style={stil.zeile}>
    <Schrift style={stil.label}>{label}</Schrift>
    <Rundknopf
      icon="remove"
      label={`${label}: ${t('g.weniger', 'weniger')}`}
      groesse={44}
      onPress={() => onChange((bisher) => Math.max(min, bisher - 1))}
    />
    <Schrift
      aria-live="polite"
      staerke={700}
      style={[stil.wert, { minWidth: sg(76, useEinfach()) }]}
    >{`${wert} ${einheit}`}</Schrift>
    <Rundknopf
      icon="add"
      label={`${label}: ${t('g.mehr', 'mehr')}`}
      groesse={44}
      onPress={() => onChange((bisher) => Math.min(max, bisher + 1))}
    />
  </View>
)

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  label: { flex: 1 },
  wert: { textAlign: 'center' },
})
