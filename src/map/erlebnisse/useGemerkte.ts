import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { useKonto } from '@/shell/konto/KontoProvider'
import { gemerktePlus } from './filter'

/** Each account has its own: whoever signs in next on this device never meets them. */
const ort = (konto: string) => `velun_karte_gemerkt.${konto}`

/** The experiences that the member keeps on the map of this device. What they save while discovering is another list. */
export function useGemerkte(): { gemerkte: readonly string[]; merken: (id: string) => void } {
  const konto = useKonto().me?.id ?? ''
  const [gemerkte, setGemerkte] = useState<readonly string[]>([])
  useEffect(() => {
    lesen(ort(konto))
      .then((text) => {
        const alte: unknown = JSON.parse(text ?? '[]')
        if (Array.isArray(alte)) setGemerkte(alte.filter((id) => typeof id === 'string'))
      })
      .catch(() => undefined)
  }, [konto])
  return {
    gemerkte,
    merken(id) {
      const neu = gemerktePlus(gemerkte, id)
      setGemerkte(neu)
      schreiben(ort(konto), JSON.stringify(neu)).catch(() => undefined)
    },
  }
}
