import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { Knopf } from '../kit/Knopf'
import { t } from '../texte'
import { F } from '../thema'

/** The tab's button opens the camera itself; only a link leads here. */
export function KameraReiter() {
  return (
    <View style={[stil.seite, { backgroundColor: F.nacht }]}>
      <Knopf titel={t('cl.kamera', 'Kamera')} icon="camera" onPress={() => router.push('/kamera')} />
    </View>
  )
}

const stil = StyleSheet.create({ seite: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
