import { type ShareIntent, useShareIntent } from 'expo-share-intent'
import { useEffect } from 'react'

type Uebergeben = Pick<ShareIntent, 'files' | 'text' | 'webUrl' | 'meta'>

/** Hears what another app hands over by the system's share sheet, each time once. */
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
}

/** Whether something waits that `useEmpfang` has yet to hand on. */
export const kommtNoch = (): boolean => false
