import type { Medium } from '../typen'

/** The photo as large as its room allows, in its own proportions: so what lies over it fits. */
export function einmalMasse(
  { width, height }: Pick<Medium, 'width' | 'height'>,
  { breite, hoehe }: { breite: number; hoehe: number },
): { width: number; height: number } {
  const verhaeltnis = (height || 4) / (width || 3)
  const w = Math.min(breite * 0.96, (hoehe * 0.92) / verhaeltnis)
  return { width: w, height: Math.round(w * verhaeltnis) }
}
