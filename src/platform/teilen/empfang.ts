import { type ShareIntent, useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'
import { liegengeblieben } from '../kamera/handykamera'

type Uebergeben = Pick<ShareIntent, 'files' | 'text' | 'webUrl' | 'meta'>

type Aufnahme = Awaited<ReturnType<typeof liegengeblieben>>[number]

const alsDatei = ({ uri, type, mimeType, fileName, width, height }: Aufnahme) => ({
  path: uri,
  mimeType: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
  fileName: fileName ?? '',
  size: null,
  width: width ?? null,
  height: height ?? null,
  duration: null,
})

/**
 * Hears what another app hands over by the system's share sheet, each time once; also what the camera has taken while
 * this app was gone.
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
    liegengeblieben()
      .then((aufnahmen) => {
        if (aufnahmen.length) nehmen({ files: aufnahmen.map(alsDatei), text: null, webUrl: null, meta: null })
      })
      .catch((fehler) => console.warn('[teilen]', fehler))
  }, [nehmen])
}

/** Whether something waits that `useEmpfang` has yet to hand on. */
export const kommtNoch = (): boolean => false
