import { useEffect } from 'react'
import { ApiFehler } from '../daten/ApiFehler'
import { abfragen } from '../daten/abfragen'

const ABSTAND_MS = 60_000

/**
 * Calls `pruefen` when the back end refuses to show a record: the session may have been ended on another
 * device. Now and then is enough, as the member may merely have lost the right to that one record.
 */
export function useAbgewiesen(pruefen: () => void): void {
  useEffect(() => {
    let zuletzt = Number.NEGATIVE_INFINITY
    return abfragen.getQueryCache().subscribe((ereignis) => {
      const fehler = ereignis.type === 'updated' && ereignis.action.type === 'error' && ereignis.action.error
      if (!(fehler instanceof ApiFehler) || fehler.status !== 403) return
      if (Date.now() - zuletzt < ABSTAND_MS) return
      zuletzt = Date.now()
      pruefen()
    })
  }, [pruefen])
}
