import { serverZeit } from '../../src/shell/schreibweise/serverZeit'
import type { Runde } from '../chats/typen'
import { jetzt } from '../uhr'

const STUNDE = 3600_000

/** What the demo members talk about in larger company. */
export function demoRunden(): Record<string, Runde> {
  const nun = jetzt()
  return {
    wandern: {
      leute: ['lea', 'luca', 'samuel', 'ruth'],
      seit: nun - 20 * 24 * STUNDE,
      zeile: { art: 'raum', typ: 'raum', name: 'Wandern', raum: 'wandern', region: 'Bern' },
      letzte: {
        von: 'luca',
        at: nun - 2 * STUNDE,
        text: 'Am Niesen liegt oben noch Schnee, nehmt Stöcke mit.',
      },
      je: {},
    },
    spielabend: {
      leute: ['lea', 'mia', 'noah', 'elif'],
      seit: nun - 20 * 24 * STUNDE,
      zeile: { art: 'gruppe', typ: 'gruppe', name: 'Spielabend am Mittwoch', kunden_id: 'spielabend' },
      letzte: { von: 'mia', at: nun - 7 * STUNDE, text: 'Wer bringt das Popcorn?' },
      je: { lea: { stummBis: Number.MAX_SAFE_INTEGER } },
    },
    aareschwumm: {
      leute: ['lea', 'noah', 'chiara'],
      seit: nun - 20 * 24 * STUNDE,
      zeile: {
        art: 'event',
        typ: 'event',
        name: 'Aareschwumm ab Eichholz',
        erlebnis_id: 'aareschwumm',
        start: serverZeit(nun + 50 * STUNDE),
      },
      letzte: { von: 'lea', at: nun - 26 * STUNDE, text: 'Treffpunkt ist beim grossen Baum.' },
      je: {},
    },
  }
}
