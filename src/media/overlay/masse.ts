import type { Kreativ } from '../kreativ/typen'
import type { Stickerstueck, Textstueck } from './typen'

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

/** The unit of an info sticker. */
export const infogroesse = ({ groesse = 1 }: Stickerstueck, w: number): number => 0.055 * w * groesse

export const emojigroesse = ({ groesse = 1 }: Stickerstueck, w: number): number => 0.07 * w * groesse

/** The side of a picture sticker; none when the catalogue lacks it. */
export function bildseite({ alle }: Kreativ, { motiv, groesse = 1 }: Stickerstueck, w: number): number {
  return (alle.sticker[motiv]?.basis ?? 0) * groesse * w
}
