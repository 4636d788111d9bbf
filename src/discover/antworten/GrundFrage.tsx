import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Schwebt } from './Schwebt'

/** Asks why it was a no; it waits while the member goes on. */
export function GrundFrage({ onGrund, allein }: { onGrund: (grund: string) => void; allein?: boolean }) {
  const gruende = {
    zu_weit: t('ent.grund_weit', 'zu weit weg'),
    anderes_ziel: t('ent.grund_ziel', 'anderes Ziel'),
    spricht_mich_nicht_an: t('ent.grund_nicht', 'spricht mich nicht an'),
    '': t('ent.grund_egal', 'egal'),
  }
  return (
    <Schwebt allein={allein}>
      <Schrift art="neben" staerke={700}>
        {t('ent.grund', 'Magst du sagen, warum?')}
      </Schrift>
      <View style={stil.chips}>
        {Object.entries(gruende).map(([grund, text]) => (
          <Chip key={grund} text={text} onPress={() => onGrund(grund)} />
        ))}
      </View>
    </Schwebt>
  )
}

const stil = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
