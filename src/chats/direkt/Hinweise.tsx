import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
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

const stil = StyleSheet.create({ rand: { padding: ABSTAND.m } })
