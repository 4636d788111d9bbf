import { useState } from 'react'
import { Text } from 'react-native'
import { Knopf } from '@/shell/kit/Knopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** Where a chat takes no location, a tap says so. */
export function StandortKnopf({ onPress }: { onPress?: () => void }) {
  const [hinweis, setHinweis] = useState(false)
  return (
    <>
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
    </>
  )
}
