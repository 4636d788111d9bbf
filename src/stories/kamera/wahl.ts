import type { ImagePickerAsset } from 'expo-image-picker'
import { KAMERA_MAX_S } from '@/media/grenzen'
import { t } from '@/shell/texte'

/** Recorders stop a little late. */
const NACHLAUF_MS = 500

/** Fails with what the member is told of a film that is too long for the camera. */
export function laengePruefen({ type, duration }: ImagePickerAsset): void {
  if (type !== 'video' || (duration ?? 0) <= KAMERA_MAX_S * 1000 + NACHLAUF_MS) return
  throw new Error(
    t('snap.video_lang', 'Das Video ist länger als {n} Sekunden — bitte kürzen.', { n: KAMERA_MAX_S }),
  )
}

/** Several at once become stories: what their screen has to know of each. */
export const fuerStories = (auswahl: readonly ImagePickerAsset[]): string =>
  JSON.stringify(
    auswahl.map(({ uri, type, duration, mimeType, width, height }) => ({
      ...{ uri, type, duration, mimeType, width, height },
    })),
  )
