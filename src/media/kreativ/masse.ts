import { adresse } from '@/shell/daten/adresse'
import { geschrieben } from '@/shell/schreibweise/zeit'
import type { Kreativ, Rahmen } from './typen'

/** The picture of a sticker, which is the same for everybody: no sign-in goes along. */
export function stickerQuelle({ alle }: Kreativ, id: string): { uri: string } | undefined {
  const sticker = alle.sticker[id]
  return sticker && { uri: adresse(sticker.bild) }
}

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

const FAMILIEN: Record<string, string> = { serif: 'serif', mono: 'monospace' }

export const schriftFamilie = (schrift = ''): string | undefined => FAMILIEN[schrift]

/** How a clock's hands stand at the time found in a text, in degrees from twelve. */
export function uhrZeiger(text: string): { h: number; m: number } {
  const [, stunde = '10', minute = '10'] = /(\d{1,2})\D(\d\d)/.exec(text) ?? []
  return { h: ((Number(stunde) % 12) + Number(minute) / 60) * 30, m: Number(minute) * 6 }
}

const INFOS: Record<string, Intl.DateTimeFormatOptions> = {
  uhr: { hour: '2-digit', minute: '2-digit' },
  datum: { day: 'numeric', month: 'long', year: 'numeric' },
  wochentag: { weekday: 'long' },
}

/** What an info sticker tells of a moment: "uhr", "datum" or "wochentag". */
export const infoText = (art: string, jetzt = new Date()): string =>
  INFOS[art] ? geschrieben(jetzt.toISOString(), INFOS[art]) : ''

/** The look so many places on; both ends lead round. */
export function lookNachbar(looks: readonly string[], jetzt: string, schritt: number): string {
  const alle = looks.includes('original') ? looks : ['original', ...looks]
  const stelle = Math.max(0, alle.indexOf(jetzt || 'original'))
  return alle.at((stelle + schritt) % alle.length) ?? 'original'
}
