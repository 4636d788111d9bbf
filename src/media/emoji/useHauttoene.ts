/*
 * Shares the chosen tones through the query cache: a change builds a new map, puts it in the cache
 * and hands it to `toeneMerken`.
 */
import { useQuery } from '@tanstack/react-query'
import { useCallback } from 'react'
import { abfragen } from '@/shell/daten/abfragen'
import { type Hauttoene, toeneLesen, toeneMerken } from './emojiSpeicher'

const ABFRAGE = {
  queryKey: ['emoji-haut'],
  queryFn: toeneLesen,
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
}

/**
 * One shared object, since a fresh `{}` per render would renew `tonSetzen` each time.
 */
const KEINE: Hauttoene = {}

/** The skin tones that the member has chosen, each for its emoji. */
export function useHauttoene() {
  const { data: toene = KEINE } = useQuery(ABFRAGE)

  const tonSetzen = useCallback(
    (emoji: string, ton: string) => {
      // An empty tone just drops the emoji's entry.
      const { [emoji]: _, ...andere } = toene
      const neu = ton ? { ...andere, [emoji]: ton } : andere
      abfragen.setQueryData(ABFRAGE.queryKey, neu)
      toeneMerken(neu)
    },
    [toene],
  )

  return { toene, tonSetzen }
}
