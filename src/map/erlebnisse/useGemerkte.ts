import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher'
import { gemerktePlus } from './filter'

const SCHLUESSEL = 'velun_karte_gemerkt'

/** The experiences that the member keeps on the map of this device. What they save while discovering is another list. */
export function useGemerkte(): { gemerkte: readonly string[]; merken: (id: string) => void } {
  const [gemerkte, setGemerkte] = useState<readonly string[]>([])
  useEffect(() => {
    lesen(SCHLUESSEL)
      .then((text) => {
        const alte: unknown = JSON.parse(text ?? '[]')
        if (Array.isArray(alte)) setGemerkte(alte.filter((id) => typeof id === 'string'))
      })
      .catch(() => undefined)
  }, [])
  return {
    gemerkte,
    merken(id) {
      const neu = gemerktePlus(gemerkte, id)
      setGemerkte(neu)
      schreiben(SCHLUESSEL, JSON.stringify(neu)).catch(() => undefined)
    },
  }
}
