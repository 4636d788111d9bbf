/*
 * Shows a large button that switches simple mode off. The press runs through `tu` from `useTun`,
 * whose `fehler` stands below the button as a notice for as long as it holds a text.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { einfachSetzen } from './einfach'
import { GrossKnopf } from './kit/GrossKnopf'
import { Hinweis } from './kit/Hinweis'
import { t } from './texte'
import { useTun } from './useTun'

/** The way out of simple mode. */
export function AlleFunktionenKnopf({ style }: { style?: StyleProp<ViewStyle> }) {
  const { tu, fehler } = useTun()
  return (
    <View style={[{ gap: 10 }, style]}>
      <GrossKnopf
        voll
        leise
        icon="grid"
        titel={t('ea.alle', 'Alle Funktionen zeigen')}
        onPress={() => tu(() => einfachSetzen(false))}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </View>
  )
}
