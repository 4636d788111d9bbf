import type { Kreativ } from '../../../src/media/kreativ/typen'
import { emojigroesse, textbox, textgroesse } from '../../../src/media/overlay/masse'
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

export function textbild({ w, h, k, zeichen }: Blatt, s: Textstueck): string {
  const { schrift, gross, glow, pille, band } = k.alle.schriften[s.stil ?? ''] ?? {}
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
    const oben = s.y * h - 0.04 * w * (s.groesse ?? 1)
    const grund = `<rect y="${oben}" width="${w}" height="${hoehe + 2 * rand}" fill="${band}"/>`
    return `${grund}<g fill="${s.farbe}">${gezeichnet(satz, w / 2, oben + rand)}</g>`
  }
  const [x, oben] = [s.x * w, s.y * h - ueber]
  const worte = gezeichnet(satz, x, oben)
  if (pille) {
    const b = satz.breite + f
    return `<rect x="${x - b / 2}" y="${oben}" width="${b}" height="${hoehe}" rx="${hoehe / 2}" fill="${pille}"/><g fill="${s.farbe}">${worte}</g>`
  }
  return glow
    ? mitSchatten(worte, w, '#fff', s.farbe, 12)
    : mitSchatten(worte, w, s.farbe, 'rgba(0,0,0,.55)', 4)
}

/** Around the point 0 0. */
export function emojibild({ w, k, zeichen }: Blatt, s: Stickerstueck): string {
  const satz = setzen(zeichen, s.art === 'saison' ? (k.sticker_emoji[s.motiv] ?? '✨') : s.motiv, {
    groesse: emojigroesse(s, w),
    zeilenhoehe: 1.3,
  })
  return gezeichnet(satz, 0, -satz.hoehe / 2)
}
