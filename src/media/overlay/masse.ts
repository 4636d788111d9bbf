import type { Kreativ } from '../kreativ/typen'
import type { Stickerstueck, Textstueck } from './typen'

/** Where a picture is drawn, around what lies over it. */
export interface Bildlage {
  w: number
  h: number
  left: number
  top: number
}

/** Where the whole picture lies in a box that it fills, its edges cut off, or in which it stands `ganz`. */
export function bildlage(
  { width = 0, height = 0 }: { width?: number; height?: number },
  box: { w: number; h: number },
  ganz = false,
): Bildlage {
  if (!width || !height) return { ...box, left: 0, top: 0 }
  const faktor = (ganz ? Math.min : Math.max)(box.w / width, box.h / height)
  const [w, h] = [width * faktor, height * faktor]
  return { w, h, left: (box.w - w) / 2, top: (box.h - h) / 2 }
}

/** The fixed points of a text hold for a picture this wide, and grow with it. */
const BEZUG = 360

export const strichdicke = (dicke: number, w: number): number => Math.max(2, (dicke * w) / 1080)

export const textgroesse = ({ groesse = 1 }: Textstueck, w: number): number => 0.05 * w * groesse

/** The box of a text: as wide however long it is, its first line on the point. */
export const textbox = ({ groesse = 1 }: Textstueck, w: number) => ({
  breite: (280 * w) / BEZUG,
  /** From the box's upper edge to the point. */
  ueber: (14 * groesse * w) / BEZUG,
})

/** The corners of a text's pill, in sizes: half a line, so that they cut no letters where there are several. */
export const PILLENECKE = 0.625

/** The unit of an info sticker. */
export const infogroesse = ({ groesse = 1 }: Stickerstueck, w: number): number => 0.055 * w * groesse

/** An info sticker is never wider: what it tells goes on in a second line. */
export const infobreite = ({ groesse = 1 }: Stickerstueck, w: number): number => 0.9 * w * groesse

export const emojigroesse = ({ groesse = 1 }: Stickerstueck, w: number): number => 0.07 * w * groesse

/** The side of a picture sticker; none when the catalogue lacks it. */
export function bildseite({ alle }: Kreativ, { motiv, groesse = 1 }: Stickerstueck, w: number): number {
  return (alle.sticker[motiv]?.basis ?? 0) * groesse * w
}
