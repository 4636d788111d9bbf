import { useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { PimoGesicht } from '@/shell/kit/bild/PimoGesicht'
import { Ring } from '@/shell/kit/bild/Ring'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { steht } from '@/shell/wege/steht'

export function ProfilKopf({ prozent }: { prozent: number }) {
  const router = useRouter()
  return (
    <View style={stil.kopf}>
      <Ring prozent={prozent} groesse={58} />
      <View style={stil.text}>
        <Schrift role="heading" art="reiter">
          {t('profil.titel', 'Dein Profil')}
        </Schrift>
        <Schrift art="klein" farbe="nebel">
          {prozent === 100
            ? t('app.profil_voll', 'Vollständig. Sieht gut aus.')
            : steht('/(tabs)/pimo')
              ? t('app.profil_hilfe', 'Antippen, wählen, fertig — PIMO hilft im PIMO-Tab.')
              : t('app.profil_hilfe_kurz', 'Antippen, wählen, fertig.')}
        </Schrift>
      </View>
      <Rundknopf
        icon="settings-outline"
        label={t('konto.titel', 'Mein Konto')}
        onPress={() => router.push('/konto')}
      />
      <PimoGesicht groesse={42} />
    </View>
  )
}

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 2 },
})
