import type { Raumfrage } from '../../src/texts/kennungen/raumfragen'
import { ankreuzen } from '../rooms/angekreuzt'
import { frageVon } from '../rooms/antworten'
import { istOffen, THEMENTABELLE, themaVon } from '../rooms/themen'
import type { Antworten } from '../rooms/typen'
import type { Zustand } from '../zustand'

/** The demo members are in the rooms of what they like; most have told them something. */
export function demoRaeume(zustand: Zustand): void {
  Object.keys(zustand.mitglieder).forEach((wer, i) => {
    const { interests: interessen = [], goal } = zustand.profile[wer]?.angaben ?? {}
    if (goal) ankreuzen(zustand, wer, goal === 'offen' ? 'langsam' : 'dating_fest')
    for (const raum of Object.keys(THEMENTABELLE).filter(istOffen)) {
      if (!interessen.includes(raum)) continue
      ankreuzen(zustand, wer, raum)
      const hier = zustand.rooms.themen[wer]?.[raum]
      const [frage] = themaVon(raum)?.fragen ?? []
      // Lea has questions left to answer.
      if (hier && frage && wer !== 'lea') hier.antworten = demoantwort(frage, i)
    }
  })
}

function demoantwort(id: Raumfrage, i: number): Antworten {
  const { art, optionen = [] } = frageVon(id)
  const eine = optionen[i % optionen.length]
  return eine ? { [id]: { w: art === 'mehrfach' ? [eine] : eine, s: 'profil' } } : {}
}
