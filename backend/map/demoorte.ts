import type { Bewegungsart } from '../../src/map/typen'
import { MINUTE } from '../bremsen'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

interface Demoort {
  lat: number
  lon: number
  /** Minutes since they were there. */
  vor?: number
  art?: Bewegungsart
  kmh?: number
  /** Seen by these alone. */
  nur?: string[]
}

/** Friends on their way, and enough people in Bern and Zürich for a cloud above each. */
export const ORTE: Readonly<Record<string, Demoort>> = {
  mia: { lat: 47.05, lon: 8.31, art: 'velo', kmh: 18 },
  luca: { lat: 46.53, lon: 8.61, vor: 4, art: 'zug', kmh: 120 },
  elif: { lat: 47.56, lon: 7.59, vor: 45, nur: ['noah', 'mia'] },
  nina: { lat: 46.95, lon: 7.45 },
  tim: { lat: 46.96, lon: 7.46 },
  florian: { lat: 46.95, lon: 7.47 },
  marco: { lat: 47.38, lon: 8.54 },
  sofia: { lat: 47.37, lon: 8.53 },
  lou: { lat: 47.36, lon: 8.54 },
  yara: { lat: 47.38, lon: 8.51 },
  elias: { lat: 47.39, lon: 8.52 },
}

export function demoOrte({ map, profile, mitglieder }: Zustand): void {
  const seit = jetzt()
  for (const [wer, { vor = 0, nur, ...ort }] of Object.entries(ORTE)) {
    if (!mitglieder[wer]) continue
    // The profiles of some come later, and have it from the start.
    const { einwilligungen } = profile[wer] ?? {}
    if (einwilligungen) einwilligungen.standort ??= { version: 'v1', seit }
    map.freigaben[wer] = {
      modus: nur ? 'auswahl' : 'alle',
      auswahl: nur ?? [],
      bewegung: ort.art !== undefined,
      einwilligung: seit,
      ort: { ...ort, um: seit - vor * MINUTE },
    }
  }
}
