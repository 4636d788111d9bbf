import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { useDaten } from '@/shell/daten/useDaten'
import { KARTE_MS } from '../melden/useMelden'
import type { Wolke } from '../typen'

const SCHLUESSEL = 'velun_ka_wolken'

export interface Wolken {
  an: boolean
  zellen: readonly Wolke[]
  umschalten: () => void
}

/** Where something is going on. Whoever has switched it off on this device no longer asks for it. */
export function useWolken(): Wolken {
  const [an, setAn] = useState(true)
  const { daten } = useDaten<{ zellen?: Wolke[] }>(an ? '/me/karte/wolken' : null, { alle: KARTE_MS })
  useEffect(() => {
    lesen(SCHLUESSEL).then(
      (gemerkt) => gemerkt === '0' && setAn(false),
      () => undefined,
    )
  }, [])
  return {
    an,
    zellen: daten?.zellen ?? [],
    umschalten() {
      setAn(!an)
      schreiben(SCHLUESSEL, an ? '0' : '1').catch(() => undefined)
    },
  }
}
