import { router } from 'expo-router'
import { Knopf } from '../kit/Knopf'
import { Seite } from '../kit/seite/Seite'
import { t } from '../texte'

/** The tab's button opens the camera itself; only a link leads here. */
export function KameraReiter() {
  return (
    <Seite mittig>
      <Knopf titel={t('cl.kamera', 'Kamera')} icon="camera" onPress={() => router.push('/kamera')} />
    </Seite>
  )
}
