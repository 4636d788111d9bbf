import type { Zustand } from '../zustand'
import { angekreuzte } from './angekreuzt'
import { themaVon } from './themen'

/** Whoever has ticked a room of love looks for it. What is protected counts in its own room alone. */
export const suchtLiebe = (zustand: Zustand, wer: string): boolean =>
  angekreuzte(zustand, wer).some((raum) => {
    const thema = themaVon(raum)
    return thema?.kategorie === 'dating' && !thema.schutz
  })
