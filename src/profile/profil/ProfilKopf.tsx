import { useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { useEinfach, useTipp } from '@/shell/einfach/einfach'
import { PimoGesicht } from '@/shell/kit/bild/PimoGesicht'
import { Ring } from '@/shell/kit/bild/Ring'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seitentitel } from '@/shell/kit/seite/Seitentitel'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'

/** While the profile loads, `prozent` is missing, and all else stands in its place. */
export function ProfilKopf({ prozent }: { prozent?: number }) {
  const router = useRouter()
  const einfach = useEinfach()
  const height = useTipp()
  return (
    <View style={stil.kopf}>
      {prozent === undefined ? (
        <View style={[stil.ring, { backgroundColor: F.pflaumeHell }]} />
      ) : (
        <Ring prozent={prozent} groesse={RING} />
      )}
      <View style={stil.text}>
        <View style={[stil.zeile, { minHeight: height }]}>
          <View style={stil.text}>
            <Seitentitel text={t('profil.titel', 'Dein Profil')} />
          </View>
          <Rundknopf
            icon="settings-outline"
            label={t('konto.titel', 'Mein Konto')}
            onPress={() => router.push('/konto')}
          />
          {einfach ? null : <PimoGesicht groesse={42} />}
        </View>
        <Schrift art="klein" farbe="nebel">
          {prozent === undefined ? '\u00a0' : hilfe(prozent)}
        </Schrift>
      </View>
    </View>
  )
}

function hilfe(prozent: number): string {
  if (prozent === 100) return t('app.profil_voll', 'Vollständig. Sieht gut aus.')
  return t('app.profil_hilfe', 'Antippen, wählen, fertig — PIMO hilft im PIMO-Tab.')
}

const RING = 58

const stil = StyleSheet.create({
  ring: { width: RING, height: RING, borderRadius: R.pille },
  kopf: { flexDirection: 'row', gap: ABSTAND.m, minHeight: 78 },
  text: { flex: 1 },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 10 },
})
