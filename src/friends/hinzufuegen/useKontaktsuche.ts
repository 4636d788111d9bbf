import { useCallback, useEffectEvent, useRef, useState } from 'react'
import { useFokus } from '@/platform/useFokus'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import type { Suchergebnis } from '../typen'

/** Fewer letters fit too many people. */
export const MIN_ZEICHEN = 3

const lesen = (antwort: Suchergebnis) => mitLeerem(antwort, { personen: [] })

/** A search for people. What was typed or scanned last counts: an older reply never shows. */
export function useKontaktsuche(land: string) {
  const [ergebnis, setErgebnis] = useState<ReturnType<typeof lesen> & { lauf: number }>()
  const [laeuft, setLaeuft] = useState(false)
  const [fehler, setFehler] = useState('')
  const letzter = useRef(0)
  const gescheitert = useRef('')

  function verwerfen() {
    letzter.current++
    gescheitert.current = ''
    setErgebnis(undefined)
    setLaeuft(false)
    setFehler('')
  }

  async function suchen(q: string) {
    verwerfen()
    const lauf = letzter.current
    const gilt = () => lauf === letzter.current
    setLaeuft(true)
    try {
      const gefunden = await api<Suchergebnis>('/me/kontakte/finden', 'POST', { q, land })
      if (gilt()) setErgebnis({ ...lesen(gefunden), lauf })
    } catch (grund) {
      if (gilt()) {
        gescheitert.current = q
        setFehler((grund as Error).message)
      }
    }
    if (gilt()) setLaeuft(false)
  }

  // Whoever was sent to confirm their number first has done so by now.
  const zurueck = useEffectEvent(() => gescheitert.current && suchen(gescheitert.current))
  useFokus(useCallback(() => void zurueck(), []))

  return { ergebnis, laeuft, fehler, suchen, verwerfen }
}
