import { uhrZeiger } from '../../../src/media/kreativ/formen'
import { infobreite, infogroesse } from '../../../src/media/overlay/masse'
import type { Stickerstueck } from '../../../src/media/overlay/typen'
import { gezeichnet, setzen } from './schrift'
import { mitSchatten } from './textbild'
import type { Schriftname, Zeichen } from './zeichen'

interface Aussehen {
  /** In sizes of the sticker: the room beside and above the words, the round of the corners, the border. */
  rand: [seitlich: number, oben: number]
  ecke: number
  kante?: number
  grund: string
  farbe: string
  schrift?: Schriftname
  groesse?: number
}

const DIGITAL: Aussehen = { rand: [0.7, 0.25], ecke: 9, grund: 'rgba(22,10,28,.72)', farbe: '#fff' }

const STILE: Partial<Record<string, Aussehen>> = {
  stempel: {
    rand: [0.5, 0.2],
    ecke: 0.2,
    kante: 0.12,
    grund: 'rgba(255,255,255,.88)',
    farbe: '#d6284f',
    schrift: 'mono',
  },
  analog: {
    rand: [0.6, 0.25],
    ecke: 0.3,
    grund: 'rgba(255,250,240,.92)',
    farbe: '#3b2412',
    schrift: 'serif',
    groesse: 0.8,
  },
}

interface Blatt {
  w: number
  zeichen: Zeichen
}

const istUhr = ({ motiv, stil }: Stickerstueck): boolean => stil === 'analog' && motiv === 'uhr'

/** What it tells as it is set, and how large its box is. */
function gesetzt({ w, zeichen }: Blatt, s: Stickerstueck) {
  const { motiv, stil = 'digital', text = '' } = s
  const f = infogroesse(s, w)
  const gezeigt = motiv === 'ort' ? `📍 ${text}` : text
  const wie = STILE[stil] ?? DIGITAL
  const { rand, kante = 0, schrift, groesse = 1 } = wie
  const dick = kante && Math.max((2 * w) / 360, kante * f)
  const [seitlich, oben] = [rand[0] * f + dick, rand[1] * f + dick]
  const satz = setzen(zeichen, stil === 'stempel' ? gezeigt.toUpperCase() : gezeigt, {
    schrift,
    groesse: groesse * f,
    breite: infobreite(s, w) - 2 * seitlich,
  })
  const [b, h] = [satz.breite + 2 * seitlich, satz.hoehe * satz.zeilen.length + 2 * oben]
  return { f, wie, dick, oben, satz, b, h }
}

/** How large the ground around the point 0 0 is on which it stands; a clock has a round one of its own. */
export function infogrund(blatt: Blatt, s: Stickerstueck): { b: number; h: number } | undefined {
  return istUhr(s) ? undefined : gesetzt(blatt, s)
}

/** What a sticker tells, around the point 0 0. */
export function infobild(blatt: Blatt, s: Stickerstueck): string {
  if (istUhr(s)) return uhr(blatt.zeichen, infogroesse(s, blatt.w), blatt.w, s.text ?? '')
  const { f, wie, dick, oben, satz, b, h } = gesetzt(blatt, s)
  const { ecke, grund, farbe } = wie
  const kasten = `x="${(dick - b) / 2}" y="${(dick - h) / 2}" width="${b - dick}" height="${h - dick}" rx="${Math.min(ecke * f, h / 2)}"`
  const strich = dick ? ` stroke="${farbe}" stroke-width="${dick}"` : ''
  return `<rect ${kasten} fill="${grund}"${strich}/><g fill="${farbe}">${gezeichnet(satz, 0, oben - h / 2)}</g>`
}

function uhr(zeichen: Zeichen, f: number, w: number, text: string): string {
  const r = 1.25 * f
  const { h, m } = uhrZeiger(text)
  const satz = setzen(zeichen, text, { schrift: 'serif', groesse: 0.8 * f })
  const mitte = -(0.15 * f + satz.hoehe) / 2
  const zeiger = (grad: number, laenge: number, breite: number, farbe: string) =>
    `<rect x="${-breite / 2}" y="${-laenge}" width="${breite}" height="${laenge}" rx="${breite / 2}" fill="${farbe}" transform="rotate(${grad})"/>`
  return [
    `<g transform="translate(0 ${mitte})"><circle r="${0.93 * r}" fill="#fff" stroke="#160a1c" stroke-width="${0.14 * r}"/>`,
    `${zeiger(h, 0.5 * r, 0.17 * r, '#160a1c')}${zeiger(m, 0.75 * r, 0.11 * r, '#ff4f7a')}</g>`,
    mitSchatten(gezeichnet(satz, 0, mitte + r + 0.15 * f), w, '#fff', 'rgba(0,0,0,.6)', 4),
  ].join('')
}
