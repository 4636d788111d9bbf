import { useState } from 'react'
import { useDaten } from '@/shell/daten/useDaten'
import { useGehen } from '@/shell/useGehen'
import type { Stapel } from './useStapel'

/** The rooms to which the member can narrow the deck, and the way there. */
export function useRaeume({ wechseln }: Stapel) {
  const gehen = useGehen()
  const [raumwahl, setRaumwahl] = useState(false)
  const { daten } = useDaten<{ raeume?: Record<string, { aktiv?: boolean }> }>('/me/raeume')
  const raeume = Object.entries(daten?.raeume ?? {}).flatMap(([raum, { aktiv }]) => (aktiv ? [raum] : []))
  return {
    raeume,
    raumwahl,
    onRaum() {
      const [einer, zweiter] = raeume
      if (!einer) gehen('/(tabs)/raeume')
      else if (zweiter) setRaumwahl(!raumwahl)
      else wechseln('vorschlaege', einer)
    },
    /** Whatever is chosen closes the choice of rooms. */
    wechseln: ((...wohin) => {
      setRaumwahl(false)
      wechseln(...wohin)
    }) satisfies Stapel['wechseln'],
  }
}
