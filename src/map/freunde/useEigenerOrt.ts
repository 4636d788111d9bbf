import { useCallback, useState } from 'react'
import { darfOrten, letzteStelle } from '@/platform/standort/stelle'
import { useFokus } from '@/platform/useFokus'
import { teilt } from '../freigabe/teilt'
import type { KartenDaten, Punkt } from '../typen'

/** Where the member is: as friends see it while they share, else as far as the device knows without being asked. */
export function useEigenerOrt(daten?: KartenDaten): Punkt | undefined {
  const [hier, setHier] = useState<Punkt>()
  useFokus(
    useCallback(() => {
      let weg = false
      const suchen = async () => {
        const da = (await darfOrten(false)) ? await letzteStelle() : undefined
        if (da && !weg) setHier({ lat: da.lat, lon: da.lng })
      }
      suchen().catch(() => undefined)
      return () => {
        weg = true
      }
    }, []),
  )
  if (!daten?.ich || !teilt(daten.freigabe)) return hier
  return { lat: daten.ich.lat, lon: daten.ich.lon }
}
