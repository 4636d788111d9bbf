import { nurLesen } from '../lager/beobachten'
import type { Eigenes } from '../mitglieder/jeMitglied'
import { angekreuzte } from './angekreuzt'
import { themaVon } from './themen'

/**
 * Whoever has ticked a room of love looks for it, or says in the profile that this is what they are here for. What is
 * protected counts in its own room alone.
 */
export const suchtLiebe = (zustand: Eigenes, wer: string): boolean =>
  Boolean(nurLesen(zustand.profile)[wer]?.angaben.erleben?.includes('dating')) ||
  angekreuzte(zustand, wer).some((raum) => {
    const thema = themaVon(raum)
    return thema?.kategorie === 'dating' && !thema.schutz
  })
