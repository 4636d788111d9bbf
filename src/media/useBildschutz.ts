import { useEffect, useRef } from 'react'
import { beiScreenshot, bildschutz } from '@/platform/medien/bildschutz'

/** So many screens that lie over each other want it. */
let schuetzende = 0

/** Blocks screenshots and recordings while `an` is true and its screen lives. */
export function useBildschutz(an: boolean): void {
  useEffect(() => {
    if (!an) return
    if (++schuetzende === 1) bildschutz(true)
    return () => {
      if (--schuetzende === 0) bildschutz(false)
    }
  }, [an])
}

/** Hears of each screenshot that the system tells of while `aktiv` is true. */
export function useScreenshot(aktiv: boolean, bei: () => void): void {
  const jetzt = useRef(bei)
  jetzt.current = bei
  useEffect(() => (aktiv ? beiScreenshot(() => jetzt.current()) : undefined), [aktiv])
}
