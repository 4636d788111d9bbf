import { useEffect, useState } from 'react'
import { lesen, schreiben } from '@/platform/speicher/speicher'

const GEZEIGT = 'velun_kamera_gesten'
const DAUER_MS = 4500

/** True for a while, once on this device. */
export function useGestenhinweis(an: boolean): boolean {
  const [da, setDa] = useState(false)
  useEffect(() => {
    if (!an) return
    let uhr: ReturnType<typeof setTimeout>
    let weg = false
    lesen(GEZEIGT)
      .then((gezeigt) => {
        if (weg || gezeigt === '1') return
        setDa(true)
        uhr = setTimeout(() => setDa(false), DAUER_MS)
        return schreiben(GEZEIGT, '1')
      })
      .catch(() => undefined)
    return () => {
      weg = true
      clearTimeout(uhr)
    }
  }, [an])
  return da
}
