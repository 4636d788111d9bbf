import sharp from 'sharp'
import type { Stil } from '../../../src/texts/kennungen/avatar'
import type { Kleidung, Merkmale, Schnitt } from '../../saat/gesichter'
import {
  bart,
  form,
  GESICHT,
  gruppe,
  haarHinten,
  haarVorn,
  kreis,
  oberkoerper,
  strich,
  TINTE,
} from '../../saat/portraet'
import { HAAR, HAUT, type Zuege } from './zuege'

const SCHNITT: Record<Zuege['frisur'], Schnitt> = {
  kurz: 'kurz',
  lang: 'wellen',
  locken: 'locken',
  zopf: 'scheitel',
  dutt: 'dutt',
  glatze: 'glatze',
}

const ANZUG: Record<Zuege['outfit'], { art: Kleidung; farbe: string; dazu?: string }> = {
  alltag: { art: 'kapuze', farbe: '#8b3dff' },
  sport: {
    art: 'tshirt',
    farbe: '#1fb58a',
    dazu: strich('M-236 470 L-150 360 M236 470 L150 360', '#ffffff', 18, 0.9),
  },
  business: {
    art: 'blazer',
    farbe: '#2f3b5c',
    dazu: form('M-16 402 H16 L24 560 L0 600 L-24 560Z', '#ff4f7a'),
  },
  abend: {
    art: 'blazer',
    farbe: '#1b1024',
    dazu: form('M0 400 L-46 372 V428Z M0 400 L46 372 V428Z', '#d63dc8') + kreis(0, 400, 12, '#d63dc8'),
  },
  winter: {
    art: 'rollkragen',
    farbe: '#3f6f9f',
    dazu:
      form('M-98 262 Q0 330 98 262 L108 326 Q0 400 -108 326Z', '#ff4f7a') +
      form('M30 348 L92 336 L104 520 L44 526Z', '#e53d68'),
  },
  sommer: {
    art: 'tshirt',
    farbe: '#ffc857',
    dazu: [-150, -40, 70, 160].map((x, i) => kreis(x, 470 + (i % 2) * 60, 20, '#ff7a59', 0.9)).join(''),
  },
}

const AUGEN = {
  cool: [9, 0.55],
  ueberrascht: [16, 1],
  verliebt: [0, 1],
  muede: [11, 0.25],
  froehlich: [12, 1],
} as const

const HERZ = 'M0 22 C-34 0 -26 -26 -10 -24 Q0 -22 0 -12 Q0 -22 10 -24 C26 -26 34 0 0 22Z'

const MUND: Record<Zuege['stimmung'], string> = {
  froehlich:
    form('M-46 88 Q0 102 46 88 Q36 138 0 138 Q-36 138 -46 88Z', '#ffffff') +
    strich('M-46 88 Q0 102 46 88', '#b8324f', 8),
  cool: strich('M-34 108 Q10 118 40 92', '#b8324f', 10),
  ueberrascht: `<ellipse cx="0" cy="112" rx="20" ry="27" fill="#8a2440"/>`,
  verliebt: strich('M-40 92 Q0 140 40 92', '#b8324f', 11),
  muede: strich('M-26 112 Q0 100 26 112', '#b8324f', 9),
}

function gesicht({ stimmung, augen }: Zuege, haar: string, gross: number): string {
  const [r, offen] = AUGEN[stimmung]
  const brauen = stimmung === 'ueberrascht' ? -22 : stimmung === 'muede' ? 8 : 0
  const auge = (x: number) =>
    stimmung === 'verliebt'
      ? gruppe(`translate(${x} 2) scale(1.1)`, form(HERZ, '#ff4f7a'))
      : `<ellipse cx="${x}" cy="2" rx="${r * gross}" ry="${Math.max(3, r * gross * 1.15 * offen)}" fill="${TINTE}"/>` +
        (offen > 0.5 ? kreis(x + 4, -3, 4 * gross, '#ffffff') : '')
  const glas = (x: number) =>
    `<rect x="${x - 44}" y="-36" width="88" height="76" rx="34" fill="${augen === 'sonnenbrille' ? '#1b1024' : '#ffffff'}" fill-opacity="${augen === 'sonnenbrille' ? 0.94 : 0.15}" stroke="${TINTE}" stroke-width="8"/>`
  return (
    kreis(-84, 58, 28, '#ff4f5a', stimmung === 'verliebt' ? 0.35 : 0.16) +
    kreis(84, 58, 28, '#ff4f5a', stimmung === 'verliebt' ? 0.35 : 0.16) +
    auge(-54) +
    auge(54) +
    gruppe(`translate(0 ${brauen})`, strich('M-82 -52 Q-56 -68 -30 -54 M82 -52 Q56 -68 30 -54', haar, 12)) +
    strich('M4 26 Q18 50 -4 52', '#7a1f3d', 7, 0.45) +
    MUND[stimmung] +
    (augen === 'ohne_brille'
      ? ''
      : glas(-54) + glas(54) + strich('M-12 -4 Q0 -14 12 -4 M-97 -8 L-126 -14 M97 -8 L126 -14', TINTE, 8))
  )
}

/** An arm that comes up beside the chest, with its hand at this place. */
const arm = (haut: string, farbe: string, x: number, y: number, hand: string): string =>
  strich(`M214 520 L${x} ${y + 70}`, farbe, 84) + gruppe(`translate(${x} ${y})`, form(hand, haut))

const OFFEN =
  'M-34 60 V-6 L-52 -46 Q-54 -62 -40 -60 L-20 -22 V-80 Q-12 -94 -2 -80 V-26 V-90 Q8 -102 16 -88 V-24 L22 -78 Q34 -88 40 -74 L36 -8 Q40 40 34 60Z'
const DAUMEN = 'M-40 56 V-4 Q-40 -16 -24 -18 L-20 -74 Q-8 -92 8 -76 L6 -20 H34 Q46 -16 42 0 V46 Q40 60 24 60Z'

function haltung({ pose }: Zuege, haut: string, farbe: string): { hinten: string; vorn: string } {
  if (pose === 'winken') return { hinten: '', vorn: arm(haut, farbe, 292, 190, OFFEN) }
  if (pose === 'daumen') return { hinten: '', vorn: arm(haut, farbe, 250, 330, DAUMEN) }
  if (pose === 'stehen') return { hinten: '', vorn: '' }
  const hose = '#3a2750'
  return {
    hinten: `<rect x="-330" y="170" width="660" height="620" rx="120" fill="#ff7a59"/>`,
    vorn: strich('M-110 560 Q-190 480 -210 620 M110 560 Q190 480 210 620', hose, 120),
  }
}

function schmuck({ accessoires }: Zuege): string {
  if (accessoires === 'kappe')
    return (
      form('M-142 -70 C-150 -240 150 -240 142 -70 Q0 -112 -142 -70Z', '#ff4f7a') +
      form('M-20 -92 Q120 -112 232 -52 Q130 -66 -10 -62Z', '#d93a64')
    )
  if (accessoires === 'schmuck')
    return (
      [-134, 134].map((x) => kreis(x, 62, 15, '#ffc857')).join('') +
      strich('M-72 268 Q0 384 72 268', '#ffc857', 9) +
      kreis(0, 332, 17, '#6bffb0')
    )
  return ''
}

/** Each style is a light of its own over the same shapes. */
const LICHT: Record<Stil, string> = {
  '3d': `<feGaussianBlur in="SourceAlpha" stdDeviation="16" result="weich"/>
<feSpecularLighting in="weich" surfaceScale="12" specularConstant=".5" specularExponent="14" lighting-color="#fff" result="glanz"><fePointLight x="140" y="-80" z="420"/></feSpecularLighting>
<feComposite in="glanz" in2="SourceAlpha" operator="in" result="glanz"/><feComposite in="SourceGraphic" in2="glanz" operator="arithmetic" k2="1" k3=".45"/>`,
  comic: `<feMorphology in="SourceAlpha" operator="dilate" radius="7" result="rand"/><feFlood flood-color="${TINTE}"/>
<feComposite in2="rand" operator="in" result="rand"/><feMerge><feMergeNode in="rand"/><feMergeNode in="SourceGraphic"/></feMerge>`,
  anime: `<feMorphology in="SourceAlpha" operator="dilate" radius="4" result="rand"/><feFlood flood-color="#ffffff"/>
<feComposite in2="rand" operator="in" result="rand"/><feMerge><feMergeNode in="rand"/><feMergeNode in="SourceGraphic"/></feMerge>`,
}

/** The figure on a transparent ground, as WebP. Its head lies where a round pin shows it. */
export function figurMalen(zuege: Zuege, stil: Stil): Promise<Buffer> {
  const haut = HAUT[zuege.haut] ?? HAUT[1]
  const haar = HAAR[zuege.haarfarbe]
  const { art, farbe, dazu = '' } = ANZUG[zuege.outfit]
  const merkmale: Merkmale = {
    ...{ geschlecht: 'frau', alter: 30, haut, haar, schnitt: SCHNITT[zuege.frisur], fotos: [] },
    bart: zuege.bart === 'ohne' ? undefined : zuege.bart === 'vollbart' ? 'voll' : 'stoppeln',
  }
  const { hinten, vorn } = haltung(zuege, haut, farbe)
  const zopf =
    zuege.frisur === 'zopf'
      ? form('M96 -150 C240 -190 290 -20 232 190 Q196 120 176 30 Q150 -60 96 -90Z', haar) +
        kreis(122, -122, 22, '#ff4f7a')
      : ''
  const tasche =
    zuege.accessoires === 'tasche'
      ? strich('M-170 330 L170 640', '#7a4b2a', 24) +
        `<rect x="96" y="470" width="150" height="110" rx="20" fill="#a0653a"/>`
      : ''
  const glanz =
    stil === 'anime' && zuege.frisur !== 'glatze'
      ? strich('M-84 -150 Q-20 -186 56 -170', '#ffffff', 16, 0.5)
      : ''
  const inhalt = [
    hinten,
    zopf,
    haarHinten(merkmale),
    gruppe('translate(0 -46)', oberkoerper(merkmale, art, farbe), dazu, tasche),
    kreis(-130, 16, 26, haut),
    kreis(130, 16, 26, haut),
    form(GESICHT, haut),
    bart(merkmale),
    gesicht(zuege, haar, stil === 'anime' ? 1.7 : 1),
    haarVorn(merkmale),
    glanz,
    schmuck(zuege),
    vorn,
  ].join('')
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 720" width="360" height="360">
<filter id="licht" x="-10%" y="-10%" width="120%" height="120%">${LICHT[stil]}</filter>
<g filter="url(#licht)"><g transform="translate(360 262) scale(.84)">${inhalt}</g></g></svg>`
  return sharp(Buffer.from(svg)).webp().toBuffer()
}
