import { eintrag } from '../../../src/shell/eintrag'
import { verbunden } from '../../friends/verbundene'
import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'

/** Neither of two who have parted is asked along by the other any more. */
export function ausladen(zustand: Zustand, a: string, b: string): void {
  // They may write to each other still.
  if (verbunden(zustand, a, b)) return
  const { erlebnisse } = zustand.experiences
  for (const [id, { eingeladen }] of Object.entries(nurLesen(erlebnisse))) {
    for (const [von, wer] of [
      [a, b],
      [b, a],
    ] as const) {
      if (!eintrag(eingeladen, wer)?.von.includes(von)) continue
      const einladung = erlebnisse[id]?.eingeladen[wer]
      if (!einladung) continue
      einladung.von = einladung.von.filter((einer) => einer !== von)
      if (!einladung.von.length) delete erlebnisse[id]?.eingeladen[wer]
    }
  }
}
