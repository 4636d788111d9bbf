import { useQuery } from '@tanstack/react-query'
import { useCallback, useEffect, useMemo, useRef } from 'react'
import { useKonto } from '../konto/KontoProvider'
import { useHinsehen } from '../useHinsehen'
import type { ApiFehler } from './ApiFehler'
import { abfragen, kamVoraus } from './abfragen'
import { api } from './api'
import { leitung } from './leitung'

interface Optionen<T> {
  /** Load again every so many milliseconds while mounted and in sight; a function tells it of the record, or undefined to stop. */
  alle?: number | ((daten: T | undefined) => number | undefined)
  /**
   * Makes the record of the reply, as `mitLeerem` does: a back end may leave out what is empty. What it has made it leaves
   * as it is.
   */
  lesen?: (antwort: never) => T
  /**
   * Load in another way than by a plain GET; gets the record as it stands. One of another shape than its path gives
   * takes a name of its own instead: all who read a path share its record.
   */
  laden?: (bisher: T | undefined) => Promise<T>
  /** The newer record with all that has stayed the same as the same objects, where a list moves within it. */
  angleichen?: (bisher: T | undefined, neu: T) => T
}

export interface Datensatz<T> {
  /** Its path on the back end. */
  weg: string | null
  daten: T | undefined
  /** The first load still runs. */
  laedt: boolean
  /** The last load's message; the last good record stays. */
  fehler: string
  /** The last failed load's HTTP status, 0 when the back end was out of reach. */
  status: number | undefined
  /** Load now; the reply of a load begun earlier is dropped. */
  neuLaden: () => Promise<unknown>
  /** The record as it stands at this moment, newer than the last draw's. */
  jetzt: () => T | undefined
  /** Put a newer state in place, such as a change's reply. */
  ersetzen: (neu: (bisher: T | undefined) => T | undefined) => Promise<void>
}

/**
 * A record of the back end, loaded whenever the member comes to its screen, also from outside the app. It belongs to its path and to
 * the account: a reply for another one never shows. Without a path nothing is loaded.
 */
export function useDaten<T>(
  weg: string | null,
  { alle, lesen, laden, angleichen }: Optionen<T> = {},
): Datensatz<T> {
  const { token } = useKonto()
  const an = Boolean(token && weg)
  const queryKey = useMemo(() => [token, weg] as const, [token, weg])

  const takt = (daten: T | undefined) => (typeof alle === 'function' ? alle(daten) : alle)

  const jetzt = useCallback(() => abfragen.getQueryData<T>(queryKey), [queryKey])

  const { data, error, isLoading, refetch } = useQuery<T, ApiFehler>({
    queryKey,
    queryFn: async () => {
      if (laden) return laden(jetzt())
      const antwort = await api<T>(weg ?? '')
      return lesen ? lesen(antwort as never) : antwort
    },
    // A screen that reads it another way may have loaded it.
    select: lesen as ((satz: unknown) => T) | undefined,
    enabled: an,
    structuralSharing: angleichen as ((bisher: unknown, neu: unknown) => unknown) | undefined,
    refetchInterval: ({ state }) => takt(state.data) ?? false,
    refetchOnWindowFocus: ({ state }) => (takt(state.data) ? 'always' : false),
  })

  // Without a record each new try begins as if none had failed: the message would come and go with every poll.
  const zuletzt = useRef({ queryKey, error })
  if (!isLoading || zuletzt.current.queryKey !== queryKey) zuletzt.current = { queryKey, error }
  const grund = zuletzt.current.error

  const neuLaden = useCallback(() => refetch(), [refetch])

  // Opened or left on a dead line, a screen is whole again as soon as that is back.
  const abgeschnitten = grund?.status === 0
  useEffect(
    () => (abgeschnitten ? leitung.hoeren(() => void refetch({ cancelRefetch: false })) : undefined),
    [abgeschnitten, refetch],
  )

  const ersetzen = useCallback(
    async (neu: (bisher: T | undefined) => T | undefined) => {
      // A load that began before the change would bring the old state back.
      await abfragen.cancelQueries({ queryKey })
      abfragen.setQueryData<T>(queryKey, neu)
    },
    [queryKey],
  )

  useHinsehen(
    useCallback(() => {
      if (an && !kamVoraus(queryKey)) refetch({ cancelRefetch: false })
    }, [an, refetch, queryKey]),
  )

  return {
    weg,
    daten: data,
    laedt: isLoading && !grund,
    fehler: grund?.message ?? '',
    status: grund?.status,
    neuLaden,
    jetzt,
    ersetzen,
  }
}
