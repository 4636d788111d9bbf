import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { t } from '@/shell/texte'
import { GEDULD_S, useNach } from '@/shell/useNach'

/** Stands in for the editor while its code is on its way: what was picked must not seem lost. */
export function EditorLaedt({ onZu }: { onZu: () => void }) {
  if (!useNach(GEDULD_S)) return null
  return (
    <Schicht onZu={onZu}>
      <View role="progressbar" aria-label={t('app.laedt', 'Lädt …')} style={stil.grund}>
        <ActivityIndicator aria-hidden size="large" color="#fff" />
      </View>
    </Schicht>
  )
}

const stil = StyleSheet.create({
  grund: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
})
