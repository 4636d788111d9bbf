import type { Zustand } from '../../zustand'
import { schluessel } from '../tour/live'

/** Takes back what somebody has told the others of an experience of how they get there, and where they are. */
export function unterwegsVergessen({ experiences, tour }: Zustand, id: string, wer: string): void {
  delete experiences.erlebnisse[id]?.mitfahrten[wer]
  delete tour.standorte[schluessel(id, wer)]
}
