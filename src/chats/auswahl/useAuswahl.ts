import { useCallback, useMemo, useState } from 'react'
import { umgeschaltet } from '@/shell/umgeschaltet'
import { useZurueck } from '@/shell/wege/useZurueck'
import { istAnfrage } from '../istAnfrage'
import type { Nachricht, NachrichtId } from '../typen'

const KEINE: readonly NachrichtId[] = []

/** The messages that the member has selected, to do something with them. */
export function useAuswahl(nachrichten: readonly Nachricht[] = []) {
  const [ids, setIds] = useState(KEINE)
  const gewaehlt = useMemo(
    () => (ids.length ? nachrichten.filter(({ id }) => ids.includes(id)) : []),
    [ids, nachrichten],
  )
  // One that is gone meanwhile is no longer selected.
  const uebrig = useMemo(
    () => (gewaehlt.length === ids.length ? ids : gewaehlt.map(({ id }) => id)),
    [ids, gewaehlt],
  )
  const waehlend = gewaehlt.length > 0

  const auswahlZu = useCallback(() => setIds(KEINE), [])
  const auswaehlen = useCallback(({ id }: Nachricht) => {
    if (istAnfrage(id)) return
    setIds((alle) => umgeschaltet(alle, id))
  }, [])

  useZurueck(waehlend, auswahlZu)

  return { ids: uebrig, gewaehlt, auswaehlen, auswahlZu }
}
