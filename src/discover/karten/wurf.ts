import type { Antwortart } from '../typen'

/** Further than this to a side is a swipe. */
export const WISCH_SCHWELLE = 110
export const HOCH_SCHWELLE = 130
const GERADE_HOCH = 90

export type Kartenart = 'person' | 'event' | 'betrieb'

/** How a kind of card leaves: over how long, and how far it tilts on the way. */
export const FLUG: Record<Kartenart, { ms: number; neigung: number; spuerbar: boolean }> = {
  person: { ms: 260, neigung: 22, spuerbar: true },
  event: { ms: 240, neigung: 18, spuerbar: true },
  betrieb: { ms: 220, neigung: 14, spuerbar: false },
}

interface Wurf {
  art: Antwortart
  x: number
  y: number
}

/** What letting go of a card here means, and where it flies; undefined when it goes back to its place. */
export function wurf(
  karte: Kartenart,
  dx: number,
  dy: number,
  fenster: { width: number; height: number },
): Wurf | undefined {
  'worklet'
  if (dx > WISCH_SCHWELLE) return { art: 'ja', x: 1.4 * fenster.width, y: dy }
  if (dx < -WISCH_SCHWELLE) return { art: 'nein', x: -1.4 * fenster.width, y: dy }
  if (dy < -HOCH_SCHWELLE && (karte === 'betrieb' || Math.abs(dx) < GERADE_HOCH)) {
    return { art: 'sehr', x: 0, y: -fenster.height }
  }
  return undefined
}

/** The photo that a tap at this part of the card's width leads to; undefined when it opens the details. */
export function naechstesFoto(stelle: number, foto: number, anzahl: number): number | undefined {
  if (anzahl < 2 || (stelle >= 0.3 && stelle <= 0.7)) return undefined
  return (foto + (stelle < 0.3 ? anzahl - 1 : 1)) % anzahl
}
