import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useEinmal } from '@/shell/daten/useEinmal'
import type { PartnerAnfrage, PartnerBuchung } from './typen'
import { vorgaengeLaden } from './useVorgaenge'

const GILT: readonly string[] = ['offen', 'bestaetigt', 'angenommen']

/**
 * Sends a business what the member wishes. Sent again it counts once, as the reply to the first may have been lost:
 * `gleich` tells what that has left. Once it is fulfilled, or another was taken back (`beendet` of them), the same wish
 * is a new one.
 */
export function useWunsch(beendet: number) {
  const einmal = useEinmal()
  const [erfuellt, setErfuellt] = useState(0)
  return async (weg: string, body: object, gleich: (v: PartnerAnfrage | PartnerBuchung) => boolean) => {
    await einmal<object>(
      JSON.stringify([weg, body, beendet, erfuellt]),
      (name) => api(weg, 'POST', body, { name }),
      async () => {
        const { buchungen, anfragen } = await vorgaengeLaden()
        return [...buchungen, ...anfragen].find((v) => GILT.includes(v.status) && gleich(v))
      },
    )
    setErfuellt(erfuellt + 1)
  }
}
