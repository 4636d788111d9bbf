import { useEffect, useState } from 'react'
import { KAMERA_DA, kameraErlauben } from '@/platform/kamera/erlaubnis'

/** Whether the member lets the app see; undefined while they are asked. */
export function useKameraDarf(): boolean | undefined {
  const [darf, setDarf] = useState(KAMERA_DA ? undefined : false)
  useEffect(() => {
    if (KAMERA_DA) kameraErlauben().then(setDarf)
  }, [])
  return darf
}
