import { verzeichnis } from '../lager/verzeichnis'
import type { Zustand } from '../zustand'
import type { Mitteilung } from './mitteilen'
import { versenden, zuruecknehmen } from './versenden'

const nachNachricht = verzeichnis<Mitteilung>(({ nachricht }) => nachricht)

/** Notifications no longer quote this: its words have changed, or it is gone altogether. */
export function worteVergessen(zustand: Zustand, nachricht: number | string, wie: 'neu' | 'weg'): void {
  const { mitteilungen } = zustand
  for (const [nummer] of nachNachricht(mitteilungen, nachricht)) {
    const eine = mitteilungen[nummer]
    if (!eine) continue
    eine.text = ''
    // What waits for the morning may stand for earlier messages too; a request, or a question, stands for itself.
    if (eine.raus === undefined && wie === 'weg' && typeof nachricht === 'string') delete mitteilungen[nummer]
    if (eine.raus === undefined || eine.vorbei) continue
    if (wie === 'weg') zuruecknehmen(zustand, eine.an, [nummer])
    else versenden(zustand, nummer, eine, true)
  }
}
