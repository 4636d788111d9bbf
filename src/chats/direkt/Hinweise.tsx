import { StyleSheet, Text, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** What is good to know before the first word. */
export function Hinweise({ hinweise }: { hinweise: readonly string[] }) {
  return (
    <View style={stil.rand}>
      <Karte titel={t('chat.bevor', 'Bevor ihr euch trefft')} icon="shield-checkmark">
        {hinweise.map((hinweis) => (
          <Text key={hinweis} style={[stil.hinweis, { color: F.milch }]}>
            • {hinweis}
          </Text>
        ))}
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({
  rand: { padding: 12 },
  hinweis: { fontSize: 15, lineHeight: 21 },
})
