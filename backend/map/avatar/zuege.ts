import sharp from 'sharp'
import { AVATAR, type Avatarteil } from '../../../src/texts/kennungen/avatar'

/** What a figure is drawn from: an option of each kind, and how light its skin is. */
export type Zuege = { [K in Exclude<Avatarteil, 'hautton'>]: (typeof AVATAR)[K][number] } & {
  /** From the lightest tone up. */
  haut: number
}

export const HAUT = ['#fbdcc6', '#f5c8ab', '#e3ab82', '#c98b5f', '#a06a45', '#7b4b31', '#593423'] as const

export const HAAR: Record<Zuege['haarfarbe'], string> = {
  blond: '#e2b35f',
  braun: '#6b4228',
  schwarz: '#2a1c24',
  rot: '#b8502a',
  grau: '#a9a4ad',
  bunt: '#d63dc8',
}

type Rgb = readonly [r: number, g: number, b: number]

const rgb = (hex: string): Rgb => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16)) as never

const fern = (a: Rgb, b: Rgb): number => a.reduce((summe, wert, i) => summe + (wert - (b[i] ?? 0)) ** 2, 0)

const SEITE = 50

/** The mean colour of a spot, four pixels wide, of a photo that has been made as small as this. */
function fleck(bild: Buffer, x: number, y: number): Rgb {
  const summe: [number, number, number] = [0, 0, 0]
  for (let i = 0; i < 16; i++) {
    const ort = 3 * ((y + Math.floor(i / 4)) * SEITE + x + (i % 4))
    for (const teil of [0, 1, 2] as const) summe[teil] += (bild[ort + teil] ?? 0) / 16
  }
  return summe
}

/** How somebody looks, as far as two spots of their photo tell; the rest they choose themselves. */
export async function zuegeAus(foto: Buffer): Promise<Zuege> {
  const bild = await sharp(foto).resize(SEITE, SEITE, { fit: 'fill' }).removeAlpha().raw().toBuffer()
  const gesicht = fleck(bild, 23, 21)
  const scheitel = fleck(bild, 23, 13)
  const haut = HAUT.reduce(
    (best, ton, i) => (fern(rgb(ton), gesicht) < fern(rgb(HAUT[best] ?? ton), gesicht) ? i : best),
    0,
  )
  const [haarfarbe = 'braun'] = AVATAR.haarfarbe
    .filter((eine) => eine !== 'bunt')
    .sort((a, b) => fern(rgb(HAAR[a]), scheitel) - fern(rgb(HAAR[b]), scheitel))
  return {
    haut,
    haarfarbe,
    frisur: 'kurz',
    augen: 'ohne_brille',
    bart: 'ohne',
    outfit: 'alltag',
    accessoires: 'keine',
    pose: 'stehen',
    stimmung: 'froehlich',
  }
}

export const istKategorie = (was: unknown): was is Avatarteil =>
  typeof was === 'string' && Object.hasOwn(AVATAR, was)

/** The same figure with one thing changed; undefined when there is no such option. */
export function geaendert(zuege: Zuege, kategorie: Avatarteil, option: unknown): Zuege | undefined {
  if (!AVATAR[kategorie].some((eine: string) => eine === option)) return undefined
  if (kategorie !== 'hautton') return { ...zuege, [kategorie]: option }
  const haut = zuege.haut + (option === 'heller' ? -1 : 1)
  return { ...zuege, haut: Math.max(0, Math.min(HAUT.length - 1, haut)) }
}
