import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'

/** What is good to know before the first word. */
export const Hinweise = ({ hinweise }: { hinweise: readonly string[] }) => (
  <View style={stil.rand}>
    <Karte titel={t('chat.bevor', 'Bevor ihr euch trefft')} icon="shield-checkmark">
      {hinweise.map((hinweis) => (
        <Schrift key={hinweis}>• {hinweis}</Schrift>
      ))}
    </Karte>
  </View>
)

const stil = StyleSheet.create({
  // As wide as the rows of the talk.
  rand: { width: '100%', maxWidth: BREITE.liste, alignSelf: 'center', padding: ABSTAND.m },
})
