import { useEffect, useState } from 'react'

const TAKT_MS = 100

/** Seconds since it turned on. */
export function useVergangen(an: boolean): number {
  const [sekunden, setSekunden] = useState(0)
  useEffect(() => {
    if (!an) return
    const beginn = Date.now()
    const uhr = setInterval(() => setSekunden((Date.now() - beginn) / 1000), TAKT_MS)
    return () => {
      clearInterval(uhr)
      setSekunden(0)
    }
  }, [an])
  return sekunden
}
