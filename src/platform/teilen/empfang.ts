import { getPendingResultAsync, type ImagePickerAsset } from 'expo-image-picker'
import { type ShareIntent, useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'

type Uebergeben = Pick<ShareIntent, 'files' | 'text' | 'webUrl' | 'meta'>

const alsDatei = ({ uri, type, mimeType, fileName, width, height }: ImagePickerAsset) => ({
  path: uri,
  mimeType: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
  fileName: fileName ?? '',
  size: null,
  width,
  height,
  duration: null,
})

/**
 * Hears what another app hands over by the system's share sheet, each time once; also what the camera has taken while
 * Android ended this app behind it, for want of memory.
 */
export function useEmpfang(nehmen: (uebergeben: Uebergeben) => void): void {
  // It is taken at once: nothing is lost when the app goes to the background.
  const { hasShareIntent, shareIntent, resetShareIntent, error } = useShareIntent({
    resetOnBackground: false,
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: The reset is a new function with each draw.
  useEffect(() => {
    if (error) console.warn('[teilen]', error)
    if (!hasShareIntent) return
    nehmen(shareIntent)
    resetShareIntent()
  }, [hasShareIntent, shareIntent, error, nehmen])

  useEffect(() => {
    getPendingResultAsync()
      .then((rest) => {
        const aufnahmen = rest && 'assets' in rest ? rest.assets : null
        if (aufnahmen?.length)
          nehmen({ files: aufnahmen.map(alsDatei), text: null, webUrl: null, meta: null })
      })
      .catch((fehler) => console.warn('[teilen]', fehler))
  }, [nehmen])
}

/** Whether something waits that `useEmpfang` has yet to hand on. */
export const kommtNoch = (): boolean => false
