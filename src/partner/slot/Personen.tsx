import { StyleSheet, View } from 'react-native'
import { useEinfach } from '@/shell/einfach/einfach'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  wert: number
  setzen: (wert: number) => void
  min?: number
  max?: number
  label?: string
}

/** How many come. */
export function Personen({
  wert,
  setzen,
  min = 1,
  max = 60,
  label = t('partnerkarte.personen', 'Personen'),
}: Props) {
  const size = useEinfach() ? 40 : 32
  return (
    <View style={stil.zeile}>
      <Schrift staerke={600} style={stil.label}>
        {label}
      </Schrift>
      <Tippflaeche role="button" aria-label={`${label} −`} onPress={() => setzen(Math.max(min, wert - 1))}>
        <Icon name="remove-circle-outline" size={size} color={wert > min ? F.milch : F.linie} />
      </Tippflaeche>
      <Schrift groesse={18} staerke={800} aria-live="polite" style={stil.zahl}>
        {wert}
      </Schrift>
      <Tippflaeche role="button" aria-label={`${label} +`} onPress={() => setzen(Math.min(max, wert + 1))}>
        <Icon name="add-circle-outline" size={size} color={wert < max ? F.milch : F.linie} />
      </Tippflaeche>
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  label: { flex: 1 },
  zahl: { minWidth: 28, textAlign: 'center' },
})
