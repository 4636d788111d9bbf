import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import type { Datei } from '@/platform/datei/dateiTeil'
import type { Flaeche } from './ausschnitt'

/** No screen shows more, and on a slow line every dot counts. */
const LANGE_KANTE = 2048

/** The picture as it is sent: no side longer than that. */
export async function verkleinert(datei: Datei, { breite, hoehe }: Flaeche, quality: number): Promise<Datei> {
  // Of an animation only its first picture would stay.
  if (Math.max(breite, hoehe) <= LANGE_KANTE || datei.typ === 'image/gif') return datei
  const png = datei.typ === 'image/png'
  try {
    const grenze = { maxWidth: LANGE_KANTE, maxHeight: LANGE_KANTE }
    const bild = await ImageManipulator.manipulate(datei.uri, grenze).renderAsync()
    const format = png ? SaveFormat.PNG : SaveFormat.JPEG
    const { uri } = await bild.saveAsync({ format, compress: quality })
    return { ...datei, uri, typ: png ? datei.typ : 'image/jpeg' }
  } catch {
    // What this device can't read the back end may, or refuses with its reason.
    return datei
  }
}
