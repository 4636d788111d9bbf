import { alsDatum } from '@/shell/zeit'
import { BEARBEITEN_MS } from './grenzen'
import type { Nachricht } from './typen'

/** Whether the member may still change the words of this message. */
export function bearbeitbar({ id, at, von_mir, text, medium, geloescht }: Nachricht): boolean {
  const alter = Date.now() - (alsDatum(at)?.getTime() ?? 0)
  return von_mir && typeof id === 'number' && Boolean(text) && !medium && !geloescht && alter < BEARBEITEN_MS
}
