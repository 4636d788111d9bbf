import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'

/**
 * Two accounts become one that have both to do with an experience: the seat that either has counts, and so does the
 * safety net.
 */
export function einsWerden(
  { experiences: { erlebnisse } }: Zustand,
  { wer, mit }: { wer: string; mit: string },
): void {
  for (const [id, { gastgeber = '', leute }] of Object.entries(nurLesen(erlebnisse))) {
    const beide = [wer, mit].every((einer) => einer === gastgeber || leute[einer])
    const eines = beide && erlebnisse[id]
    if (!eines) continue
    // The host has a seat as such.
    if ([wer, mit].includes(gastgeber)) for (const einer of [wer, mit]) delete eines.leute[einer]
    else if (eines.leute[wer]?.stand === 'dabei') eines.leute[mit] = { ...eines.leute[wer] }
    if (eines.sicher[wer]?.an && !eines.sicher[mit]?.an) eines.sicher[mit] = { ...eines.sicher[wer] }
  }
}
