import type { Sparte } from '@/partner/typen'

/** Of all sectors together. */
export const NEUTRAL = '#3a2750'

/** How a business is drawn whose sector this app does not know. */
const UNBEKANNT = { emoji: '📍', farbe: '#475569' }

export const zeichenVon = (sparten: readonly Sparte[], sparte?: string): Pick<Sparte, 'emoji' | 'farbe'> =>
  sparten.find(({ id }) => id === sparte) ?? UNBEKANNT

/** Of a cluster: that of its sector where all share one that is known. */
export function haufenfarbe(
  sparten: readonly Sparte[],
  glieder: readonly { hauptsparte?: string }[],
): string {
  const [erste, ...andere] = new Set(glieder.map(({ hauptsparte }) => hauptsparte))
  return (!andere.length && sparten.find(({ id }) => id === erste)?.farbe) || NEUTRAL
}
