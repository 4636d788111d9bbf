import { router } from 'expo-router'
import { View } from 'react-native'
import { GrossKnopf } from '../kit/GrossKnopf'
import { t } from '../texte'

/** Simple mode's two ways to a new contact; `onNummer` asks for a phone number. */
export function PersonHinzufuegen({ onNummer }: { onNummer: () => void }) {
  return (
    <View style={{ gap: 10 }}>
      <GrossKnopf
        voll
        icon="person-add"
        titel={t('ea.person', 'Person hinzufügen')}
        a11y={t('ea.person_nummer', 'Person hinzufügen mit Telefonnummer')}
        onPress={onNummer}
      />
      <GrossKnopf
        voll
        leise
        icon="book"
        titel={t('ea.adressbuch', 'Aus meinem Adressbuch')}
        onPress={() => router.navigate('/freunde-finden')}
      />
    </View>
  )
}
