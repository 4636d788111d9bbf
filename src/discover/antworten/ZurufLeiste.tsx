import { StyleSheet, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Zuruf } from './useEvents'

interface Props {
  zuruf: Zuruf
  onReservieren: (event: string) => void
  onZurueck?: () => void
}

/** Says for a moment what has become of an answer. */
export const ZurufLeiste = ({ zuruf: { text, reservieren }, onReservieren, onZurueck }: Props) => (
  <View style={stil.leiste}>
    <View style={stil.zeile}>
      <Schrift aria-live="polite" art="neben" staerke={600} style={stil.text}>
        {text}
      </Schrift>
      {onZurueck && <Knopf klein leise titel={t('ew.rueckgaengig', 'Rückgängig')} onPress={onZurueck} />}
    </View>
    {reservieren && (
      <Knopf
        klein
        titel={t('ew.platz_reservieren', 'Platz beim Betrieb reservieren')}
        onPress={() => onReservieren(reservieren)}
      />
    )}
  </View>
)

const stil = StyleSheet.create({
  leiste: { gap: ABSTAND.s, paddingTop: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  text: { flex: 1 },
})
