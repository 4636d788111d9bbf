import { StyleSheet, Text } from 'react-native'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useNach } from '@/shell/useNach'

/** On a slow line: what has left the composer and does not show above yet is not lost. */
export function Unterwegs() {
  // Mostly a message is there sooner, and nothing flashes up.
  return useNach(1) ? (
    <Text aria-live="polite" style={[stil.text, { color: F.nebel }]}>
      {t('gc.unterwegs', 'Wird gesendet …')}
    </Text>
  ) : null
}

const stil = StyleSheet.create({
  text: { paddingHorizontal: 18, paddingTop: 6, fontSize: 12, textAlign: 'right' },
})
