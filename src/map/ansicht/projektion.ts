import type { Punkt } from '../typen'

/** Edge of a tile in pixels. */
export const KACHEL = 256

/** Beyond it the square world ends. */
export const BREITENGRAD_MAX = 85.0511

/** The pixel of a place in the square world, which doubles with each level. */
export function weltPx(lat: number, lon: number, z: number): { x: number; y: number } {
  const welt = KACHEL * 2 ** z
  const phi = (Math.max(-BREITENGRAD_MAX, Math.min(BREITENGRAD_MAX, lat)) * Math.PI) / 180
  return {
    x: ((lon + 180) / 360) * welt,
    y: ((1 - Math.log(Math.tan(phi) + 1 / Math.cos(phi)) / Math.PI) / 2) * welt,
  }
}

export function weltPunkt(x: number, y: number, z: number): Punkt {
  const welt = KACHEL * 2 ** z
  return {
    lat: (Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / welt))) * 180) / Math.PI,
    lon: (x / welt) * 360 - 180,
  }
}
