import { useQuery } from '@tanstack/react-query'
import { useMemo, useRef } from 'react'
import { lesen } from '@/platform/speicher/speicher'
import { api } from '../daten/api'
import { nacheinander } from '../daten/senden/nacheinander'
import { useKonto } from '../konto/KontoProvider'
import { sprache } from '../texte'
import type { WiboStand } from './typen'

/** Where the phone keeps how far who has no account yet has come. */
export const GEMERKT = 'velun_wibo'

/** What a guide link carries; each value comes from outside. */
export interface WiboLink {
  fluss?: string
  p?: string
}

/** Where the guide stands, the same for every screen that it is on; null for who has none. */
export function useWibo(link: WiboLink) {
  const { token } = useKonto()
  const ort = useMemo(() => [token, 'wibo', sprache], [token])
  // Once: whoever comes back to the form has gone on since.
  const neuer = useRef(link.fluss ? link : undefined)
  const { data: stand } = useQuery({
    queryKey: ort,
    // After what is still being saved.
    queryFn: () =>
      nacheinander('wibo', () => {
        const mit = neuer.current
        neuer.current = undefined
        return holen(token, mit)
      }),
    refetchOnMount: (bisher) => (link.fluss ? 'always' : nochmal(bisher)),
    refetchOnWindowFocus: nochmal,
  })
  return { stand, ort }
}

/** A guide may have gone on elsewhere. */
const nochmal = ({ state }: { state: { data?: WiboStand | null } }) => (state.data ? 'always' : false)

/** Most have no guide: for them this is all there is to load. */
async function holen(token: string, link?: WiboLink): Promise<WiboStand | null> {
  const stand = token ? await api<WiboStand>('/wibo/stand') : undefined
  const laeuft = stand?.fluss && !stand.fertig
  if (!laeuft && !link && !(await lesen(GEMERKT).catch(() => null))) return null
  return (await import('./fuehrung')).laden(stand, link)
}
