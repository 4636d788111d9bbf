import type { Medium } from '../typen'

interface Fenster {
  width: number
  height: number
}

/** Between two cells of an album. */
export const FUGE = 3

/** How wide a picture stands in the talk. */
export const bildBreite = ({ width }: Fenster): number => Math.round(Math.min(width * 0.75 - 6, 330))

/** The size of a medium's bubble, or of its cell in an album's grid. */
export function bildMasse(
  { width, height }: Pick<Medium, 'width' | 'height'>,
  fenster: Fenster,
  raster = false,
): { w: number; h: number } {
  const w = bildBreite(fenster)
  if (raster) {
    const seite = Math.floor((w - FUGE) / 2)
    return { w: seite, h: seite }
  }
  const ganz = (w * (height || 3)) / (width || 4)
  return { w, h: Math.round(Math.max(w * 0.5, Math.min(fenster.height * 0.6, ganz))) }
}
