import type { Kreativ } from '../../../src/media/kreativ/typen'
import { emojigroesse, PILLENECKE, textbox, textgroesse } from '../../../src/media/overlay/masse'
import type { Stickerstueck, Textstueck } from '../../../src/media/overlay/typen'
import { gezeichnet, setzen } from './schrift'
import type { Schriftname, Zeichen } from './zeichen'

interface Blatt {
  w: number
  h: number
  k: Kreativ
  zeichen: Zeichen
}

/** The width for which an app's fixed points are meant. */
const BEZUG = 360

/** Words with their shadow or their glow, which is `weit` points of the app wide. */
export function mitSchatten(worte: string, w: number, farbe: string, schatten: string, weit: number): string {
  const id = `s${schatten.replace(/\W/g, '')}${weit}`
  const weich = `<filter id="${id}" x="-20%" y="-50%" width="140%" height="200%"><feGaussianBlur stdDeviation="${((weit / 2) * w) / BEZUG}"/></filter>`
  return `${weich}<g fill="${schatten}" filter="url(#${id})">${worte}</g><g fill="${farbe}">${worte}</g>`
}

interface Grund {
  x: number
  y: number
  b: number
  h: number
  ecke: number
  farbe: string
}

/** A text as it is set, and the ground on which it stands, where it has one. */
function gesetzt({ w, h, k, zeichen }: Blatt, s: Textstueck) {
  const { schrift, gross, pille, band } = k.alle.schriften[s.stil ?? ''] ?? {}
  const f = textgroesse(s, w)
  const { breite, ueber } = textbox(s, w)
  const satz = setzen(zeichen, gross ? s.text.toUpperCase() : s.text, {
    schrift: schrift as Schriftname | undefined,
    groesse: f,
    breite: (band ? w : breite) - f,
    zeilenhoehe: 1.25,
  })
  const hoehe = satz.hoehe * satz.zeilen.length
  if (band) {
    const rand = (4 * w) / BEZUG
    const y = s.y * h - 0.04 * w * (s.groesse ?? 1)
    const grund: Grund = { x: 0, y, b: w, h: hoehe + 2 * rand, ecke: 0, farbe: band }
    return { satz, x: w / 2, oben: y + rand, grund }
  }
  const [x, y] = [s.x * w, s.y * h - ueber]
  const b = satz.breite + f
  const ecke = f * PILLENECKE
  const grund: Grund | undefined = pille ? { x: x - b / 2, y, b, h: hoehe, ecke, farbe: pille } : undefined
  return { satz, x, oben: y, grund }
}

export const textgrund = (blatt: Blatt, s: Textstueck): Grund | undefined => gesetzt(blatt, s).grund

export function textbild(blatt: Blatt, s: Textstueck): string {
  const { satz, x, oben, grund } = gesetzt(blatt, s)
  const worte = gezeichnet(satz, x, oben)
  if (grund) {
    const { b, h, ecke, farbe } = grund
    return `<rect x="${grund.x}" y="${grund.y}" width="${b}" height="${h}" rx="${ecke}" fill="${farbe}"/><g fill="${s.farbe}">${worte}</g>`
  }
  return blatt.k.alle.schriften[s.stil ?? '']?.glow
    ? mitSchatten(worte, blatt.w, '#fff', s.farbe, 12)
    : mitSchatten(worte, blatt.w, s.farbe, 'rgba(0,0,0,.55)', 4)
}

/** Around the point 0 0. */
export function emojibild({ w, k, zeichen }: Blatt, s: Stickerstueck): string {
  const satz = setzen(zeichen, s.art === 'saison' ? (k.sticker_emoji[s.motiv] ?? '✨') : s.motiv, {
    groesse: emojigroesse(s, w),
    zeilenhoehe: 1.3,
  })
  return gezeichnet(satz, 0, -satz.hoehe / 2)
}
