import { useCallback, useEffect, useMemo, useState } from 'react'
import { BackHandler } from 'react-native'
import type { Nachricht, NachrichtId } from './typen'

const KEINE: readonly NachrichtId[] = []

/** The messages that the member has selected, to do something with them. */
export function useAuswahl(nachrichten: readonly Nachricht[] = []) {
  const [ids, setIds] = useState(KEINE)
  const gewaehlt = useMemo(
    () => (ids.length ? nachrichten.filter(({ id }) => ids.includes(id)) : []),
    [ids, nachrichten],
  )
  const waehlend = gewaehlt.length > 0

  const leeren = useCallback(() => setIds(KEINE), [])
  const umschalten = useCallback(({ id }: Nachricht) => {
    // What travels with a request can't be acted on.
    if (typeof id === 'string') return
    setIds((alle) => (alle.includes(id) ? alle.filter((eine) => eine !== id) : [...alle, id]))
  }, [])

  useEffect(() => {
    if (!waehlend) return
    const zurueck = BackHandler.addEventListener('hardwareBackPress', () => {
      leeren()
      return true
    })
    return () => zurueck.remove()
  }, [waehlend, leeren])

  // One that is gone meanwhile is no longer selected.
  return { ids: waehlend ? ids : KEINE, gewaehlt, umschalten, leeren }
}
