import { useRouter } from 'expo-router'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Rund } from '@/shell/kit/bild/Rund'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** The own profile of who only chats: a name, and the way to the account. */
export function IchChat() {
  const { me, abmelden } = useKonto()
  const router = useRouter()
  const { top } = useSafeAreaInsets()
  return (
    <ScrollView contentContainerStyle={[stil.seite, { paddingTop: top + 32 }]}>
      <View style={stil.wer}>
        <Rund name={me?.display_name} groesse={92} />
        <Text role="heading" style={[stil.name, { color: F.milch }]}>
          {me?.display_name}
        </Text>
      </View>
      <Knopf
        leise
        icon="settings-outline"
        titel={t('konto.titel', 'Mein Konto')}
        onPress={() => router.push('/konto')}
      />
      <Knopf leise icon="log-out-outline" titel={t('konto.logout', 'Abmelden')} onPress={abmelden} />
      <View style={stil.schutz}>
        <Icon name="lock-closed" size={14} color={F.nebel} />
        <Text style={[stil.klein, { color: F.nebel }]}>
          {t('hy.nie_gezeigt', 'Deine Nummer sieht niemand. Freunde finden dich nur, wenn du es erlaubst.')}
        </Text>
      </View>
    </ScrollView>
  )
}

const stil = StyleSheet.create({
  seite: { alignSelf: 'center', width: '100%', maxWidth: 480, padding: 20, gap: 14 },
  wer: { alignItems: 'center', gap: 12, marginBottom: 14 },
  name: { fontSize: 26, fontWeight: '800', textAlign: 'center' },
  schutz: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 10 },
  klein: { flexShrink: 1, fontSize: 13, lineHeight: 18 },
})
