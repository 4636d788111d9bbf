import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** Where a chat takes no location, a tap says so. */
export function StandortKnopf({ onPress }: { onPress?: () => void }) {
  const [hinweis, setHinweis] = useState(false)
  return (
    <View style={stil.block}>
      <Knopf
        klein
        leise
        titel={t('sg.st_ort', '📍 Standort')}
        onPress={onPress ?? (() => setHinweis(true))}
      />
      {hinweis && (
        <Text role="status" style={{ color: F.nebel, fontSize: 13 }}>
          {t(
            'sg.ort_kommt',
            'Standort senden geht in diesem Gespräch nicht. In Chats und Gruppen: ＋ → 📍 Standort.',
          )}
        </Text>
      )}
    </View>
  )
}

const stil = StyleSheet.create({ block: { alignItems: 'flex-start', gap: 6 } })
