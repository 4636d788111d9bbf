import { Directory, File, Paths } from 'expo-file-system'
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
} from 'expo-image-picker'
import { lesen, loeschen, schreiben } from '../speicher/speicher'

const OFFEN_SEIT = 'velun_kamera_seit'

type Aufnahme = Pick<ImagePickerAsset, 'uri' | 'type' | 'mimeType' | 'fileName'> &
  Partial<Pick<ImagePickerAsset, 'width' | 'height'>>

/** Opens the phone's own camera. */
export async function kameraOeffnen(wie: ImagePickerOptions): Promise<ImagePickerResult> {
  await schreiben(OFFEN_SEIT, String(Date.now())).catch(() => undefined)
  try {
    return await launchCameraAsync(wie)
  } finally {
    loeschen(OFFEN_SEIT).catch(() => undefined)
  }
}

/** What the camera has taken while Android ended this app behind it, for want of memory; each time once. */
export async function liegengeblieben(): Promise<readonly Aufnahme[]> {
  const rest = await getPendingResultAsync()
  const seit = Number(await lesen(OFFEN_SEIT))
  if (seit) await loeschen(OFFEN_SEIT)
  if (rest && 'assets' in rest && rest.assets?.length) return rest.assets
  return seit ? seitdem(seit) : []
}

/** The package forgets with the process where the camera was to write. It makes the file, empty, before the camera opens. */
function seitdem(zeit: number): Aufnahme[] {
  const ordner = new Directory(Paths.cache, 'ImagePicker')
  const dateien = ordner.exists ? ordner.list() : []
  const [neueste] = dateien
    .filter((eine) => eine instanceof File && eine.size > 0 && (eine.lastModified ?? 0) >= zeit)
    .sort((a, b) => Number((b as File).lastModified) - Number((a as File).lastModified))
  return neueste ? [{ uri: neueste.uri, type: neueste.uri.endsWith('.mp4') ? 'video' : 'image' }] : []
}
