import { sprache } from '@/shell/texte'
import { hatWorte } from '../hatWorte'
import { istAnfrage } from '../istAnfrage'
import type { Nachricht } from '../typen'

/** Signs and numbers alone mean the same everywhere. */
export const uebersetzbar = (nachricht: Nachricht): boolean =>
  !nachricht.von_mir &&
  hatWorte(nachricht) &&
  /\p{L}/u.test(nachricht.text) &&
  !istAnfrage(nachricht.id) &&
  !nachricht.uebersetzungen?.[sprache]

/** So wide may words be, in points, that leave room for the time on the narrowest phone. */
const PLATZ = 150

/**
 * Whether the small print of a message stands beside its words instead of below them. A bubble that had to break
 * the two apart would keep the width of both, so this is settled before it is drawn.
 */
export const fussDaneben = (nachricht: Nachricht, schriftgroesse: number): boolean =>
  !uebersetzbar(nachricht) &&
  !nachricht.uebersetzungen?.[sprache] &&
  !nachricht.hinweis &&
  nachricht.text.length * schriftgroesse * 0.54 < PLATZ
