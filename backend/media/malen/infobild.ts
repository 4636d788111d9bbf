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

/** What a sticker tells, around the point 0 0. */
export function infobild({ w, zeichen }: { w: number; zeichen: Zeichen }, s: Stickerstueck): string {
  const { motiv, stil = 'digital', text = '' } = s
  const f = infogroesse(s, w)
  const gezeigt = motiv === 'ort' ? `📍 ${text}` : text
  if (stil === 'analog' && motiv === 'uhr') return uhr(zeichen, f, w, gezeigt)
  const { rand, ecke, kante = 0, grund, farbe, schrift, groesse = 1 } = STILE[stil] ?? DIGITAL
  const dick = kante && Math.max((2 * w) / 360, kante * f)
  const [seitlich, oben] = [rand[0] * f + dick, rand[1] * f + dick]
  const satz = setzen(zeichen, stil === 'stempel' ? gezeigt.toUpperCase() : gezeigt, {
    schrift,
    groesse: groesse * f,
    breite: infobreite(s, w) - 2 * seitlich,
  })
  const [b, h] = [satz.breite + 2 * seitlich, satz.hoehe * satz.zeilen.length + 2 * oben]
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
