import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Platz } from '../kit/bewegung/Platz'
import { GrossKnopf } from '../kit/GrossKnopf'
import { Hinweis } from '../kit/Hinweis'
import { t } from '../texte'
import { useEinfachSetzen } from './useEinfachSetzen'

/** The way out of simple mode. */
export function AlleFunktionenKnopf({ style }: { style?: StyleProp<ViewStyle> }) {
  const { setzen, fehler } = useEinfachSetzen()
  return (
    <View style={[{ gap: 10 }, style]}>
      <GrossKnopf
        voll
        leise
        icon="grid"
        titel={t('ea.alle', 'Alle Funktionen zeigen')}
        onPress={() => setzen(false)}
      />
      <Platz luecke={10}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
    </View>
  )
}
