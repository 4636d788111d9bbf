import { useEffect } from 'react'
import { abgewiesenHoeren } from '../daten/abgewiesen'

const ABSTAND_MS = 60_000

/**
 * Calls `pruefen` when the back end refuses a call: the session may have been ended on another device. Now and then is enough, as the member may merely have lost the right to that one record.
 */
export function useAbgewiesen(pruefen: () => void): void {
  useEffect(() => {
    let zuletzt = Number.NEGATIVE_INFINITY
    return abgewiesenHoeren(() => {
      if (Date.now() - zuletzt < ABSTAND_MS) return
      zuletzt = Date.now()
      pruefen()
    })
  }, [pruefen])
}
