import { useRouter } from 'expo-router'
import { StyleSheet, Text, View } from 'react-native'
import { PimoGesicht } from '@/shell/kit/bild/PimoGesicht'
import { Ring } from '@/shell/kit/bild/Ring'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

export function ProfilKopf({ prozent }: { prozent: number }) {
  const router = useRouter()
  return (
    <View style={stil.kopf}>
      <Ring prozent={prozent} groesse={58} />
      <View style={stil.text}>
        <Text role="heading" style={[stil.titel, { color: F.milch }]}>
          {t('profil.titel', 'Dein Profil')}
        </Text>
        <Text style={[stil.unter, { color: F.nebel }]}>
          {prozent < 100
            ? t('app.profil_hilfe', 'Antippen, wählen, fertig — PIMO hilft im PIMO-Tab.')
            : t('app.profil_voll', 'Vollständig. Sieht gut aus.')}
        </Text>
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
  titel: { fontSize: 22, fontWeight: '800', letterSpacing: -0.4 },
  unter: { fontSize: 13, lineHeight: 18 },
})
