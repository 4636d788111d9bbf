import type { Lust } from '../../src/texts/kennungen/lust'
import type { Raumfrage } from '../../src/texts/kennungen/raumfragen'
import { TAG } from '../bremsen'
import { ankreuzen } from '../rooms/angekreuzt'
import { frageVon } from '../rooms/antworten'
import { istOffen, THEMENTABELLE, themaVon } from '../rooms/themen'
import type { Antworten } from '../rooms/typen'
import { wahlAendern } from '../rooms/wahl'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'

const LUST: readonly Lust[] = ['kaffee', 'sport', 'treffen', 'ausgang']

/** The demo members are in the rooms of what they like; most have told them something. */
export function demoRaeume(zustand: Zustand): void {
  Object.keys(zustand.mitglieder).forEach((wer, i) => {
    const { interests: interessen = [], goal } = zustand.profile[wer]?.angaben ?? {}
    // Lasts, so that there is always somebody who feels like the same.
    const art = LUST[i % (2 * LUST.length)]
    if (art && wer !== 'lea') wahlAendern(zustand, wer).lust = { art, bis: jetzt() + 3650 * TAG }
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
