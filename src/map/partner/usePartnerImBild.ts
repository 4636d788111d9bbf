import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import type { PartnerImBild, Sparte } from '@/partner/typen'
import { api } from '@/shell/daten/api'

/** The map has to rest for so long. */
const RUHE_MS = 300
const FRISCH_MS = 60_000

/** The sectors, asked for once a run, by whichever map needs them first. */
export const useSparten = (): Sparte[] | undefined =>
  useQuery({
    queryKey: ['partner-kategorien'],
    queryFn: () => api<{ hauptsparten?: Sparte[] }>('/partner/kategorien'),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
    refetchOnMount: true,
  }).data?.hauptsparten

/** What this call answers, once the map rests. Until then, and when it fails, the last answer stays. */
export function usePartnerImBild(weg: string | null) {
  const [ruhig, setRuhig] = useState<string | null>(null)
  useEffect(() => {
    const uhr = setTimeout(() => setRuhig(weg), RUHE_MS)
    return () => clearTimeout(uhr)
  }, [weg])
  const [letzte, setLetzte] = useState<PartnerImBild>()
  const { data, error } = useQuery({
    queryKey: ['partner-karte', ruhig],
    queryFn: () => api<PartnerImBild>(ruhig ?? ''),
    enabled: ruhig !== null,
    staleTime: FRISCH_MS,
    refetchOnMount: true,
  })
  if (data && data !== letzte) setLetzte(data)
  return { antwort: data ?? letzte, fehler: error?.message ?? '' }
}
