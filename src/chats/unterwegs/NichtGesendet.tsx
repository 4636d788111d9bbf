import { StyleSheet, View } from 'react-native'
import { stocktText } from '@/shell/ausgang/haengt'
import { Wiederholen } from '@/shell/ausgang/Wiederholen'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useHier } from '../hier'
import type { Unterwegs } from '../typen'

/** Under a message that has not got through: why, and the ways on. */
export function NichtGesendet({ auftraege, fehler, grund }: Unterwegs) {
  const { gesperrt } = useHier()
  return (
    <View role="alert" style={[stil.block, { backgroundColor: F.nacht }]}>
      <Schrift art="klein" farbe={fehler ? 'rot' : 'nebel'} style={stil.grund}>
        {fehler
          ? t('gc.nicht_gesendet', 'Nicht gesendet: {grund}', { grund: fehler })
          : (grund ?? stocktText())}
      </Schrift>
      <Wiederholen auftraege={auftraege} vergeblich={fehler !== undefined && gesperrt} />
    </View>
  )
}

const stil = StyleSheet.create({
  block: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    marginTop: ABSTAND.xs,
    paddingHorizontal: ABSTAND.xs,
    borderRadius: R.klein,
  },
  grund: { maxWidth: '80%', textAlign: 'right' },
})
