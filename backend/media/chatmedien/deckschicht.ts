import sharp, { type Sharp } from 'sharp'
import { KARTE, kartenhoehe } from '../../../src/media/kreativ/story/masse'
import type { Storysticker } from '../../../src/media/kreativ/story/typen'
import { emojigroesse, infogroesse, strichdicke, textgroesse } from '../../../src/media/overlay/masse'
import { strichweg } from '../../../src/media/overlay/strichweg'
import type { Overlay, Stickerstueck, Textstueck } from '../../../src/media/overlay/typen'
import { katalog } from '../kreativ/kreativ'
import { STICKERBILDER, zeichnung } from '../kreativ/stickerbilder'
import { infogrund } from '../malen/infobild'
import { textgrund } from '../malen/textbild'
import { type Zeichen, zeichenLesen } from '../malen/zeichen'

/** So many colours across are all that stays below a sticker. */
const FARBEN = 24

/** The app draws all of it over the picture anew, but what it covers must not lie in the file that others get. */
export async function deckschicht(
  bild: Sharp,
  overlay: Overlay = {},
  karten: readonly Storysticker[] = [],
): Promise<Buffer | undefined> {
  const { width: w, height: h } = await bild.metadata()
  const { striche = [], sticker = [], texte = [] } = overlay
  if (![striche, sticker, texte, karten].some(({ length }) => length)) return undefined
  const zeichen = await zeichenLesen()
  const flecken = [
    ...sticker.map((s) => stickerfleck(s, w, h, zeichen)),
    ...texte.map((s) => textfleck(s, w, h, zeichen)),
    ...karten.map((s) => kartenfleck(s, w, h)),
  ].join('')
  const gemaltes = [...striche.map((s) => strich(s, w, h)), ...sticker.map((s) => stickerbild(s, w, h))].join(
    '',
  )
  if (!flecken && !gemaltes) return undefined
  const svg = (inhalt: string) =>
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}">${inhalt}</svg>`)
  const farben = await bild.clone().flatten().resize(FARBEN).png().toBuffer()
  return sharp(farben)
    .resize(w, h, { fit: 'fill' })
    .ensureAlpha()
    .composite([{ input: svg(flecken), blend: 'dest-in' }, { input: svg(gemaltes) }])
    .png()
    .toBuffer()
}

/** So much narrower than a ground, in sizes: with another device's font nothing of it may show beside that. */
const SAUM = 0.6

/** The width for which the editor's blur is meant, and the fixed sizes of cards. */
const BREITE = 360

/** Blurs a photo as its sender saw it. */
export async function weichzeichnen(bild: Sharp, weich: number): Promise<Sharp> {
  const { width, height } = await bild.metadata()
  const klein = await bild.clone().flatten({ background: '#fff' }).resize(BREITE).blur(weich).png().toBuffer()
  const { data, info } = await sharp(klein)
    .resize(width, height, { fit: 'fill' })
    .raw()
    .toBuffer({ resolveWithObject: true })
  return sharp(data, { raw: info })
}

const strich = ({ farbe, dicke, punkte }: NonNullable<Overlay['striche']>[number], w: number, h: number) =>
  `<path d="${strichweg(punkte, w, h)}" fill="none" stroke="${farbe}" stroke-width="${strichdicke(dicke, w)}" stroke-linecap="round" stroke-linejoin="round"/>`

/** Around a sticker's point, turned like it. */
const gedreht = ({ x, y, drehung = 0 }: Stickerstueck, w: number, h: number, inhalt: string) =>
  `<g transform="translate(${x * w} ${y * h}) rotate(${drehung})">${inhalt}</g>`

/** Our own drawings come out here as they do in the app. */
function stickerbild(s: Stickerstueck, w: number, h: number): string {
  if (s.art !== 'bild' || !STICKERBILDER.includes(s.motiv)) return ''
  const seite = (katalog().alle.sticker[s.motiv]?.basis ?? 0) * (s.groesse ?? 1) * w
  return gedreht(
    s,
    w,
    h,
    `<g transform="translate(${-seite / 2} ${-seite / 2}) scale(${seite / 100})">${zeichnung(s.motiv)}</g>`,
  )
}

/** Emojis and letters look different on each device: below them the picture itself goes. */
function stickerfleck(s: Stickerstueck, w: number, h: number, zeichen: Zeichen): string {
  if (s.art === 'bild') return ''
  if (s.art !== 'info') return gedreht(s, w, h, `<circle r="${emojigroesse(s, w) / 2}"/>`)
  const f = infogroesse(s, w)
  const grund = infogrund({ w, zeichen }, s)
  return gedreht(
    s,
    w,
    h,
    grund ? rechteck(grund.b - f * SAUM, grund.h) : `<circle cy="${-0.58 * f}" r="${1.2 * f}"/>`,
  )
}

/** Only a text on a ground of its own covers anything. */
function textfleck(s: Textstueck, w: number, h: number, zeichen: Zeichen): string {
  const grund = textgrund({ w, h, k: katalog(), zeichen }, s)
  if (!grund) return ''
  const b = grund.ecke ? grund.b - textgroesse(s, w) * SAUM : grund.b
  return `<g transform="translate(${grund.x + grund.b / 2} ${grund.y + grund.h / 2})">${rechteck(b, grund.h)}</g>`
}

/** No higher than the card that is drawn there: nothing of this may show beside it. */
function kartenfleck(s: Storysticker, w: number, h: number): string {
  const punkt = w / BREITE
  const hoehe = kartenhoehe(s) * punkt
  const mitte = s.y * h - KARTE.ueber * punkt + hoehe / 2
  return `<g transform="translate(${s.x * w} ${mitte})">${rechteck(KARTE.mindestens * punkt, hoehe)}</g>`
}

const rechteck = (breite: number, hoehe: number) =>
  `<rect x="${-breite / 2}" y="${-hoehe / 2}" width="${breite}" height="${hoehe}" rx="${hoehe / 4}"/>`
