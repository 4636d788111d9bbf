import { useSyncExternalStore } from 'react'
import { nachgeladen } from '../nachgeladen'
import { fragenHoeren, offeneFragen } from './frage'

const Gefragt = nachgeladen(async () => (await import('./Gefragt')).Gefragt)

/** Shows what `fragen` asks, above every sheet and screen. */
export function FrageHost() {
  const frage = useSyncExternalStore(fragenHoeren, offeneFragen)[0]
  // Mounted with its question only: the layer opened last lies on top.
  return frage ? <Gefragt key={frage.nummer} frage={frage.frage} antworten={frage.antworten} /> : null
}
