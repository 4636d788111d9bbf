import { heutigeAntworten } from '../pimo/taeglich/tagesfrage'
import { tagUm } from '../tage'
import type { Zustand } from '../zustand'

/** What the demo members have told Pimo. */
export function demoPimo({ pimo }: Zustand): void {
  pimo.gelerntes.lea = {
    darf: true,
    gewichte: { sport: 3, kultur: 1 },
    signale: 4,
    notizen: [
      { id: 'lea-1', text: 'Schwimmt von Mai bis Oktober in der Aare.' },
      { id: 'lea-2', text: 'Am Sonntagabend ruft die Grossmutter an.' },
    ],
  }
  for (const [i, wer] of ['noah', 'mia', 'luca', 'samuel'].entries()) {
    const antworten = heutigeAntworten()
    pimo.tagesantworten[wer] = { tag: tagUm(), antwort: antworten[i % antworten.length] ?? '' }
  }
}
