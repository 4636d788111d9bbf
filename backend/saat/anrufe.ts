import type { Anruf } from '../calls/typen'
import { neueId } from '../kennung'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const MINUTE = 60_000

/** Who called whom, how many minutes ago, and for how many seconds they talked; `status` where they did not. */
const ANRUFE: (Pick<Anruf, 'von' | 'an'> & Partial<Anruf> & { vor: number; dauer?: number })[] = [
  { von: 'lea', an: 'mia', vor: 26 * 60, dauer: 754 },
  { von: 'luca', an: 'lea', vor: 7 * 60, dauer: 65, video: true },
  { von: 'mia', an: 'lea', vor: 95, status: 'verpasst' },
]

export function demoAnrufe({ calls, mitglieder }: Zustand): void {
  for (const { vor, dauer, ...rest } of ANRUFE) {
    // Long after the others' demo data: they may have left.
    if (!mitglieder[rest.von] || !mitglieder[rest.an]) continue
    const id = neueId()
    const beginn = jetzt() - vor * MINUTE
    const geredet = dauer ? { angenommen: beginn + 9000, ende: beginn + 9000 + dauer * 1000 } : {}
    calls.anrufe[id] = {
      id,
      beginn,
      video: false,
      status: 'beendet',
      ende: beginn + 45_000,
      ...geredet,
      ...rest,
    }
  }
  if (mitglieder.mia && mitglieder.lea) {
    const start = new Date(jetzt() + 26 * 60 * MINUTE).setMinutes(0, 0, 0)
    const notiz = 'Wohin wandern wir am Samstag?'
    calls.plaene[neueId()] = { art: 'freund', von: 'mia', mit: 'lea', start, video: true, notiz }
  }
}
