import { useEffect, useSyncExternalStore } from 'react'
import { nachgeladen } from '@/shell/nachgeladen'
import { angebotHoeren, offenesAngebot } from './angebot'

const Zusammenfuehren = nachgeladen(async () => (await import('./Zusammenfuehren')).Zusammenfuehren)

/** Shows what `kontenZusammenfuehren` asks, above every screen. */
export function ZusammenfuehrenHost() {
  const offen = useSyncExternalStore(angebotHoeren, offenesAngebot)
  // It is this member's question, not the next one's.
  useEffect(() => () => offenesAngebot()?.fertig(false), [])
  return offen ? <Zusammenfuehren key={offen.daten.token} {...offen} /> : null
}
