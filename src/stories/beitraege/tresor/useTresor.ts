import { useEffect, useState } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { type Zugang, zugangFuer } from './PinDialog'

/** Whether the private area is open. It shuts with the screen, and when the app goes out of sight. */
export function useTresor(konto: string, onAuf: () => void) {
  const [offen, setOffen] = useState(false)
  /** How it can be opened, while the member is asked. */
  const [zugang, setZugang] = useState<Zugang>()

  useEffect(() => beiSicht((da) => da || setOffen(false)), [])

  return {
    offen,
    zugang,
    setZugang,
    oeffnen: async () => setZugang(await zugangFuer(konto)),
    auf: () => {
      setZugang(undefined)
      setOffen(true)
      onAuf()
    },
  }
}
