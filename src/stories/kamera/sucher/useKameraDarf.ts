import { useEffect, useState } from 'react'
import { KAMERA_DA, kameraErlauben, kameraErlaubt } from '@/platform/kamera/erlaubnis'
import { beiSicht } from '@/platform/sichtbar'

/** Whether the member lets the app see; undefined while they are asked. */
export function useKameraDarf(): boolean | undefined {
  const [darf, setDarf] = useState(KAMERA_DA ? undefined : false)
  useEffect(() => {
    if (KAMERA_DA) kameraErlauben().then(setDarf)
  }, [])
  // They may come back from the settings, where they have allowed it.
  useEffect(() => {
    if (darf === false && KAMERA_DA) return beiSicht((da) => da && kameraErlaubt().then(setDarf))
  }, [darf])
  return darf
}
