import { CameraType, launchImageLibraryAsync, requestCameraPermissionsAsync } from 'expo-image-picker'
import type { Datei } from '@/platform/datei/dateiTeil'
import { kameraOeffnen } from '@/platform/kamera/handykamera'
import { t } from '@/shell/texte'
import { galerieZugriff } from './galerieZugriff'
import { verkleinert } from './verkleinert'
import { zuschneiden } from './zuschneiden'

interface Wunsch {
  /** Take a new picture, with the lens towards the member, instead of one from the library. */
  kamera?: boolean
  /** The member crops to these proportions. */
  aspect?: [breite: number, hoehe: number]
  quality: number
}

/** A picture of the member's choice; null when they cancel. Fails when they don't let us. */
export async function bildWaehlen({ kamera, aspect, quality }: Wunsch): Promise<Datei | null> {
  const { granted } = await (kamera ? requestCameraPermissionsAsync() : galerieZugriff())
  if (!granted) throw new Error(t('app.kein_zugriff', 'Kein Zugriff.'))

  const oeffnen = kamera ? kameraOeffnen : launchImageLibraryAsync
  const { assets } = await oeffnen({
    mediaTypes: ['images'],
    cameraType: CameraType.front,
    allowsEditing: Boolean(aspect),
    aspect,
    quality,
  }).catch(() => {
    // The picker's own words are English, and for developers.
    throw new Error(t('app.bild_unlesbar', 'Dieses Bild lässt sich nicht öffnen.'))
  })
  const bild = assets?.[0]
  if (!bild) return null
  const datei = { uri: bild.uri, name: bild.fileName ?? '', typ: bild.mimeType ?? 'image/jpeg' }
  const fertig = aspect ? await zuschneiden(datei, aspect, quality) : datei
  // A browser's crop has its size already.
  if (fertig !== datei) return fertig
  return verkleinert(datei, { breite: bild.width, hoehe: bild.height }, quality)
}
