import type { Rahmen } from './typen'

/** How the stickers in a frame's corners are turned, in degrees. */
export const ECK_DREHUNG = [-12, 12, 8, -8]

/** A frame's measures on a picture of this size. */
export function rahmenMass(rahmen: Rahmen, w: number, h: number) {
  const rand = (rahmen.breite ?? 0) * w
  const unten = rand + (rahmen.unten ?? 0) * w
  const eck = (rahmen.eck ?? 0) * w
  const [rechts, tief] = [w - rand - eck, h - unten - eck]
  return {
    rand,
    unten,
    eck,
    balken: (rahmen.balken ?? 0) * h,
    pos: [
      [rand, rand],
      [rechts, rand],
      [rand, tief],
      [rechts, tief],
    ] as [x: number, y: number][],
  }
}

/** How a clock's hands stand at the time found in a text, in degrees from twelve. */
export function uhrZeiger(text: string): { h: number; m: number } {
  const [, stunde = '10', minute = '10'] = /(\d{1,2})\D(\d\d)/.exec(text) ?? []
  return { h: ((Number(stunde) % 12) + Number(minute) / 60) * 30, m: Number(minute) * 6 }
}
