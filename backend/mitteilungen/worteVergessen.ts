import { verzeichnis } from '../lager/verzeichnis'
import type { Zustand } from '../zustand'
import type { Mitteilung } from './mitteilen'

const nachNachricht = verzeichnis<Mitteilung>(({ nachricht }) => nachricht)

/** Notifications no longer quote this message or request: its words have changed, or are gone. */
export function worteVergessen({ mitteilungen }: Zustand, nachricht: number | string): void {
  for (const [nummer] of nachNachricht(mitteilungen, nachricht)) {
    const eine = mitteilungen[nummer]
    if (eine) eine.text = ''
  }
}
