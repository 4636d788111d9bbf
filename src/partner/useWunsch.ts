import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useVersuch } from '@/shell/daten/useVersuch'

/**
 * Sends a business what the member wishes. Sent again it counts once, as the reply to the first may have been lost;
 * once it is fulfilled, or another was taken back (`beendet` of them), the same wish is a new one.
 */
export function useWunsch(beendet: number) {
  const versuch = useVersuch()
  const [erfuellt, setErfuellt] = useState(0)
  return async (weg: string, body: object) => {
    await api(weg, 'POST', body, { name: versuch(JSON.stringify([weg, body, beendet, erfuellt])) })
    setErfuellt(erfuellt + 1)
  }
}
