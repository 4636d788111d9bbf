import { useEffect } from 'react'
import { bildschutz } from '@/platform/bildschutz'

/** Blocks screenshots and recordings while `an` is true and its screen lives. */
export function useBildschutz(an: boolean): void {
  useEffect(() => {
    if (!an) return
    bildschutz(true)
    return () => bildschutz(false)
  }, [an])
}
