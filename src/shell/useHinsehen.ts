import { useCallback } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { useFokus } from '@/platform/useFokus'

/**
 * Does something each time the member looks at the screen around: it comes to the front, or they come back to the app
 * there, from a website, the system's settings or a night's sleep. Whatever may have changed meanwhile loads by this.
 */
export function useHinsehen(tun: () => unknown): void {
  useFokus(
    useCallback(() => {
      tun()
      return beiSicht((da) => void (da && tun()))
    }, [tun]),
  )
}
