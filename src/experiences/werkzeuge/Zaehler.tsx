import { StyleSheet, View } from 'react-native'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'

interface Props {
  label: string
  wert: number
  setzen: (wert: number) => void
  min: number
  max: number
}

/** A number that goes up and down by one. */
export function Zaehler({ label, wert, setzen, min, max }: Props) {
  const knopf = (icon: 'remove' | 'add', neu: number, tun: string) => (
    <Rundknopf
      icon={icon}
      label={`${label}: ${tun}`}
      groesse={40}
      disabled={neu < min || neu > max}
      onPress={() => setzen(neu)}
    />
  )
  return (
    <View style={stil.zeile}>
      <Schrift groesse={15} style={stil.label}>
        {label}
      </Schrift>
      {knopf('remove', wert - 1, t('ew.weniger', 'weniger'))}
      <Schrift aria-live="polite" staerke={700} style={stil.wert}>
        {wert}
      </Schrift>
      {knopf('add', wert + 1, t('ew.mehr', 'mehr'))}
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s, minHeight: 48 },
  label: { flex: 1 },
  wert: { minWidth: 34, textAlign: 'center' },
})
