import { useEffect, useRef } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'

/** Counts a business; nobody waits for it. */
export function zaehlen(id: string, art: 'gezeigt' | 'angesehen'): void {
  api(pfad`/me/wisch-betriebe/${id}/zaehlen`, 'POST', { art }).catch(() => undefined)
}

/** Counts a business that comes on top, once for as long as the screen lives. */
export function useGezeigt(betrieb?: string): void {
  const gezaehlt = useRef(new Set<string>())
  useEffect(() => {
    if (!betrieb || gezaehlt.current.has(betrieb)) return
    gezaehlt.current.add(betrieb)
    zaehlen(betrieb, 'gezeigt')
  }, [betrieb])
}
