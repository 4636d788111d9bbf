import sharp, { type Sharp } from 'sharp'
import { ECK_DREHUNG, rahmenMass } from '../../../src/media/kreativ/formen'
import type { Storysticker } from '../../../src/media/kreativ/story/typen'
import type { Kreativ } from '../../../src/media/kreativ/typen'
import { bildseite, strichdicke } from '../../../src/media/overlay/masse'
import { strichweg } from '../../../src/media/overlay/strichweg'
import { TOENE } from '../../../src/media/overlay/toene'
import type { Overlay, Stickerstueck, Strichzug } from '../../../src/media/overlay/typen'
import { katalog } from '../kreativ/kreativ'
import { STICKERBILDER, zeichnung } from '../kreativ/stickerbilder'
import { infobild } from './infobild'
import { storykarte, storytext } from './storybild'
import { emojibild, textbild } from './textbild'
import { type Zeichen, zeichenLesen } from './zeichen'

interface Blatt {
  w: number
  h: number
  k: Kreativ
  zeichen: Zeichen
}

/**
 * The picture as a member has made it, with all that the app else draws over it: for whoever saves it, and wherever it
 * stands small. Each measure is the app's own. `karten` come with a story, whose plain texts look different.
 */
export async function fertigesBild(
  bild: Sharp,
  overlay: Overlay = {},
  karten?: readonly Storysticker[],
): Promise<Sharp | undefined> {
  const { texte = [], sticker = [], striche = [], filter = '', verlauf = '', rahmen = '' } = overlay
  const gefaerbt = filter !== '' && filter !== 'original'
  if (
    ![texte, sticker, striche, karten ?? []].some(({ length }) => length) &&
    !gefaerbt &&
    !verlauf &&
    !rahmen
  )
    return undefined
  const { data, info } = await bild
    .clone()
    .flatten({ background: '#fff' })
    .jpeg({ quality: 95 })
    .toBuffer({ resolveWithObject: true })
  const { width: w, height: h } = info
  const blatt: Blatt = { w, h, k: katalog(), zeichen: await zeichenLesen() }
  const svg = [
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${w}" height="${h}">`,
    `<image width="${w}" height="${h}" xlink:href="data:image/jpeg;base64,${data.toString('base64')}"/>`,
    look(blatt, filter),
    farbverlauf(blatt, verlauf),
    ...striche.map((s) => strich(blatt, s)),
    rahmenbild(blatt, rahmen),
    ...texte.map((s) => (karten && !s.stil ? storytext(blatt, s) : textbild(blatt, s))),
    ...sticker.map((s) => stickerbild(blatt, s)),
    ...(karten ?? []).map((s) => storykarte(blatt, s)),
    '</svg>',
  ]
  return sharp(Buffer.from(svg.join('')), { unlimited: true })
}

const flaeche = ({ w, h }: Blatt, farbe: string, mehr = '') =>
  `<rect width="${w}" height="${h}" fill="${farbe}" ${mehr}/>`

function look(blatt: Blatt, filter: string): string {
  const ebenen = blatt.k.alle.looks[filter]
  if (!ebenen) return flaeche(blatt, TOENE[filter] ?? 'none')
  return ebenen
    .map(({ farbe, deckkraft, modus }) =>
      flaeche(blatt, farbe, `opacity="${deckkraft}" style="mix-blend-mode:${modus}"`),
    )
    .join('')
}

/** So many steps from one colour to the next: screens mix them by how much they cover, SVG doesn't. */
const STUFEN = 16

function farbverlauf(blatt: Blatt, id: string): string {
  const farben = blatt.k.alle.verlaeufe[id]?.farben.map(kanaele)
  if (!farben) return ''
  const stufen = farben.slice(1).flatMap((bis, i) => {
    const von = farben[i] ?? bis
    return Array.from({ length: STUFEN + 1 }, (_, n) => {
      const [a, b] = [(1 - n / STUFEN) * von.deckt, (n / STUFEN) * bis.deckt]
      const rgb = von.rgb.map((wert, k) => Math.round((wert * a + (bis.rgb[k] ?? 0) * b) / (a + b || 1)))
      const stelle = (i + n / STUFEN) / (farben.length - 1)
      return `<stop offset="${stelle}" stop-color="rgb(${rgb})" stop-opacity="${a + b}"/>`
    })
  })
  return `<linearGradient id="verlauf" x2="0" y2="1">${stufen.join('')}</linearGradient>${flaeche(blatt, 'url(#verlauf)')}`
}

/** Of a colour such as #ff4f7a66. */
function kanaele(farbe: string) {
  const [r = 0, g = 0, b = 0, a = 255] = (farbe.match(/[\da-f]{2}/gi) ?? []).map((eines) =>
    Number.parseInt(eines, 16),
  )
  return { rgb: [r, g, b], deckt: a / 255 }
}

const strich = ({ w, h }: Blatt, { farbe, dicke, punkte }: Strichzug) =>
  `<path d="${strichweg(punkte, w, h)}" fill="none" stroke="${farbe}" stroke-width="${strichdicke(dicke, w)}" stroke-linecap="round" stroke-linejoin="round"/>`

const gemalt = (id: string, x: number, y: number, seite: number, drehung: number): string =>
  STICKERBILDER.includes(id)
    ? `<g transform="translate(${x} ${y}) rotate(${drehung}) scale(${seite / 100}) translate(-50 -50)">${zeichnung(id)}</g>`
    : ''

function rahmenbild({ w, h, k }: Blatt, id: string): string {
  const rahmen = k.alle.rahmen[id]
  if (!rahmen) return ''
  const { rand, unten, balken, eck, pos } = rahmenMass(rahmen, w, h)
  const kante = `M0 0H${w}V${h}H0ZM${rand} ${rand}V${h - unten}H${w - rand}V${rand}Z`
  return [
    balken ? `<path fill="${rahmen.farbe}" d="M0 0H${w}V${balken}H0ZM0 ${h - balken}H${w}V${h}H0Z"/>` : '',
    rand ? `<path fill="${rahmen.farbe}" d="${kante}"/>` : '',
    ...pos.map(([x, y], i) =>
      gemalt(rahmen.ecken?.[i] ?? '', x + eck / 2, y + eck / 2, eck, ECK_DREHUNG[i] ?? 0),
    ),
  ].join('')
}

function stickerbild(blatt: Blatt, s: Stickerstueck): string {
  const [x, y] = [s.x * blatt.w, s.y * blatt.h]
  if (s.art === 'bild') return gemalt(s.motiv, x, y, bildseite(blatt.k, s, blatt.w), s.drehung ?? 0)
  const bild = s.art === 'info' ? infobild(blatt, s) : emojibild(blatt, s)
  return `<g transform="translate(${x} ${y}) rotate(${s.drehung ?? 0})">${bild}</g>`
}
