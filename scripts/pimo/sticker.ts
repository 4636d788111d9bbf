/** Draws the animated stickers, each a strip of pictures side by side: `npx tsx scripts/pimo/sticker.ts`. */
import { mkdirSync } from 'node:fs'
import sharp from 'sharp'
import { an, beten, DEFS, daumen, grossesHerz, hand, hut, pimo, schnipsel, stern, traene, z } from './figur'

const BILDER = 12
const GROESSE = 240

/** Swings once between -1 and 1 while `p` goes from 0 to 1. */
const welle = (p: number, versatz = 0) => Math.sin((p + versatz) * 2 * Math.PI)

/** A part of the run, begun `versatz` later and starting anew after its end. */
const teil = (p: number, versatz: number) => (p + versatz) % 1

/** Never quite solid, as only what is solid gets the white edge. */
const sichtbar = (staerke: number, inhalt: string) =>
  `<g opacity="${(staerke * 0.9).toFixed(2)}">${inhalt}</g>`

const gespiegelt = (inhalt: string) => `<g transform="scale(-1 1)">${inhalt}</g>`

/** Rises from its place and fades: steam, hearts, sleep. */
const steigt = (p: number, x: number, y: number, weg: number, inhalt: string, groesse = 1) =>
  sichtbar(Math.sin(p * Math.PI), an(x + welle(p) * 6, y - p * weg, inhalt, 0, groesse * (0.7 + p * 0.4)))

const krug = `
  <path d="M26 -14 H44 Q54 -14 54 -2 V16 Q54 28 44 28 H26" fill="none" stroke="#ffe9b8" stroke-width="10"/>
  <path d="M-30 -30 H30 V36 Q30 46 20 46 H-20 Q-30 46 -30 36Z" fill="#ffc23d"/>
  <path d="M-14 -12 V30 M2 -12 V30 M18 -12 V30" stroke="#fff" stroke-opacity="0.5" stroke-width="6" stroke-linecap="round"/>
  <path d="M-38 -28 A14 14 0 0 1 -20 -46 A20 20 0 0 1 14 -50 A15 15 0 0 1 38 -30 A10 10 0 0 1 28 -16 H-26 A12 12 0 0 1 -38 -28Z" fill="#fff"/>`

const tasse = `
  <path d="M34 -16 H46 Q58 -16 58 -2 Q58 14 42 14 H30" fill="none" stroke="#fff" stroke-width="10"/>
  <path d="M-40 -28 H40 V6 Q40 36 10 36 H-10 Q-40 36 -40 6Z" fill="#fff"/>
  <ellipse cy="-28" rx="40" ry="9" fill="#7a4a2b"/>
  ${an(0, 4, grossesHerz, 0, 0.42)}`

const mond = `<path d="M10 -40 A42 42 0 1 0 40 20 A34 34 0 0 1 10 -40Z" fill="#ffd166"/>`

const berge = `
  <path d="M-108 88 L-62 2 L-24 44 L50 -22 L108 88 Q0 108 -108 88Z" fill="#5b3f8c"/>
  <path d="M50 -22 L72 20 L56 14 L46 26 L34 12 L16 8Z M-62 2 L-38 28 L-52 26 L-62 34 L-74 24Z" fill="#fff"/>
  <path d="M-108 88 Q-60 52 0 72 T108 66 L108 88 Q0 108 -108 88Z" fill="#3fae7c"/>`

const torte = `
  <path d="M-62 0 H62 V30 Q62 38 54 38 H-54 Q-62 38 -62 30Z" fill="#ffb3c6"/>
  <path d="M-62 0 H62 V10 Q52 24 42 10 Q30 26 18 10 Q6 26 -6 10 Q-18 26 -30 10 Q-44 26 -62 10Z" fill="#fff"/>`

const kerze = '<rect x="-5" y="-32" width="10" height="52" rx="3" fill="#8fdcff"/>'

const flamme = `<path d="M0 -20 C10 -8 10 2 0 6 C-10 2 -10 -8 0 -20Z" fill="#ff9f1c"/>`

const haken = `<circle r="34" fill="#1fbf78"/><path d="M-15 1 L-4 13 L17 -11" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`

const kreuz = `<circle r="34" fill="#ff4f5e"/><path d="M-12 -12 L12 12 M12 -12 L-12 12" stroke="#fff" stroke-width="10" stroke-linecap="round"/>`

const STICKER: Record<string, (p: number) => string> = {
  hallo: (p) =>
    an(-12, 14 + welle(p * 2) * 3, pimo({ augen: 'offen', mund: 'lachen' }), welle(p) * 3, 0.86) +
    an(82, -44, hand, 14 + welle(p * 2) * 26, 1.15),

  herz: (p) => {
    const schlag = 1 + Math.max(0, welle(p * 2)) * 0.16
    return (
      an(0, -14, pimo({ augen: 'froh', mund: 'laecheln', y: -26 }), 0, 0.88) +
      an(0, 62, grossesHerz, 0, 1.3 * schlag)
    )
  },

  prost: (p) => {
    const nah = Math.max(0, welle(p)) * 26
    return (
      an(0, -8, pimo({ augen: nah > 18 ? 'froh' : 'offen', mund: 'lachen', y: -30 }), 0, 0.86) +
      an(-62 + nah, 70, gespiegelt(krug), 4 + nah * 0.5, 0.78) +
      an(62 - nah, 70, krug, -4 - nah * 0.5, 0.78) +
      (nah > 18 ? an(-16, 18, stern('#fff'), 0, 0.6) + an(14, 8, stern(), 20, 0.8) : '')
    )
  },

  danke: (p) => {
    const tief = Math.max(0, welle(p))
    return (
      an(0, -6 + tief * 10, pimo({ augen: 'zu', mund: 'laecheln', y: -32 + tief * 8 }), 0, 0.9) +
      an(0, 76 + tief * 6, beten, 0, 0.9)
    )
  },

  kuss: (p) =>
    an(-14, 10, pimo({ augen: 'zwinkern', mund: 'kuss' }), welle(p) * 4, 0.86) +
    [0, 0.5]
      .map((versatz) => steigt(teil(p, versatz), 26 + teil(p, versatz) * 46, 40, 100, grossesHerz, 0.8))
      .join(''),

  lachen: (p) =>
    an(0, 4 + Math.abs(welle(p * 2)) * -8, pimo({ augen: 'froh', mund: 'lachen' }), welle(p) * 14, 0.86) +
    [-1, 1]
      .map((seite) =>
        sichtbar(
          1 - teil(p * 2, 0),
          an(seite * (78 + teil(p * 2, 0) * 26), teil(p * 2, 0) * 40, traene, seite * -40, 0.95),
        ),
      )
      .join(''),

  traurig: (p) =>
    an(0, 4, pimo({ augen: 'traurig', mund: 'traurig', y: welle(p) * 2 }), welle(p) * 2, 0.9) +
    [0, 0.5]
      .map((versatz, i) =>
        sichtbar(1 - teil(p, versatz) ** 3, an(i ? 38 : -38, 14 + teil(p, versatz) * 66, traene, 0, 0.95)),
      )
      .join(''),

  wow: (p) =>
    an(0, 6, pimo({ augen: 'gross', mund: 'o' }), 0, 0.84 + welle(p) * 0.04) +
    [
      [-88, -62, 0],
      [92, -70, 0.35],
      [96, 46, 0.7],
      [-92, 62, 0.5],
    ]
      .map(([x = 0, y = 0, versatz = 0]) => an(x, y, stern(), 0, 0.5 + Math.abs(welle(p, versatz / 2)) * 0.8))
      .join(''),

  party: (p) =>
    an(
      0,
      22 - Math.abs(welle(p)) * 12,
      pimo({ augen: 'froh', mund: 'lachen' }) + an(22, -76, hut, 12, 0.78),
      welle(p) * 5,
      0.8,
    ) +
    Array.from({ length: 12 }, (_, i) => {
      const fall = teil(p, (i * 5) / 12)
      return sichtbar(
        Math.sin(fall * Math.PI),
        an(-110 + i * 20, -104 + fall * 208, schnipsel(i), fall * 360 + i * 40),
      )
    }).join(''),

  daumen: (p) => {
    const da = Math.min(1, p * 4)
    const wippen = p > 0.25 ? welle((p - 0.25) * 3) * 8 * (1 - p) : 0
    return (
      an(-14, -4, pimo({ augen: p > 0.25 && p < 0.8 ? 'zwinkern' : 'offen', mund: 'laecheln' }), 0, 0.86) +
      an(62, 54, daumen, wippen - 6, 0.5 + da * 0.75)
    )
  },

  gute_nacht: (p) =>
    an(-14, 24, pimo({ augen: 'zu', mund: 'gaehnen' }), 0, 0.8 + welle(p) * 0.025) +
    an(-82, -74, mond, welle(p) * 4, 0.66) +
    [0, 0.5].map((versatz) => steigt(teil(p, versatz), 44 + teil(p, versatz) * 34, -40, 60, z, 1.2)).join(''),

  kaffee: (p) => {
    const schluck = Math.max(0, welle(p))
    return (
      an(
        0,
        -8,
        pimo({ augen: schluck > 0.4 ? 'zu' : 'froh', mund: 'laecheln', y: -30 + schluck * 6 }),
        0,
        0.9,
      ) + an(0, 76 - schluck * 24, tasse, schluck * -8, 0.9)
    )
  },

  geburtstag: (p) =>
    an(0, -34, pimo({ augen: 'froh', mund: 'lachen', y: -12 }), welle(p) * 5, 0.74) +
    [-34, 0, 34]
      .map((x, i) =>
        an(x, 64, kerze + an(0, -40, flamme, welle(p * 3, i / 3) * 10, 1 + welle(p * 2, i / 3) * 0.15)),
      )
      .join('') +
    an(0, 66, torte, 0, 1.1),

  berge: (p) =>
    an(12, -26 - Math.max(0, welle(p)) * 22, pimo({ augen: 'froh', mund: 'lachen' }), welle(p) * 5, 0.6) +
    an(-82, -70, '<circle r="22" fill="#ffd166"/>', 0, 1 + welle(p) * 0.08) +
    an(0, 14, berge),

  umarmung: (p) => {
    const nah = welle(p) * 5
    return (
      an(44 - nah, 10, pimo({ augen: 'froh', mund: 'laecheln', x: -12, freund: true }), -8 - nah, 0.66) +
      an(-42 + nah, 10, pimo({ augen: 'zu', mund: 'laecheln', x: 12 }), 8 + nah, 0.66) +
      steigt(p, 0, -52, 40, grossesHerz, 0.9)
    )
  },

  ja: (p) =>
    an(-8, 0, pimo({ augen: 'offen', mund: 'lachen', y: welle(p * 2) * 16 }), 0, 0.88) +
    an(72, 62, haken, 0, 1 + Math.max(0, welle(p * 2)) * 0.12),

  nein: (p) =>
    an(-8, 0, pimo({ augen: 'zu', mund: 'traurig', x: welle(p * 2) * 18 }), 0, 0.88) +
    an(72, 62, kreuz, welle(p * 2) * 8),
}

/** A white edge around the whole drawing sets it off from every chat. */
const RAND = `<filter id="rand" x="-10%" y="-10%" width="120%" height="120%">
  <feComponentTransfer in="SourceAlpha" result="fest"><feFuncA type="linear" slope="20" intercept="-19"/></feComponentTransfer>
  <feMorphology in="fest" operator="dilate" radius="4.5" result="breit"/>
  <feGaussianBlur in="breit" stdDeviation="0.8" result="weich"/>
  <feFlood flood-color="#fff"/>
  <feComposite in2="weich" operator="in" result="rand"/>
  <feMerge><feMergeNode in="rand"/><feMergeNode in="SourceGraphic"/></feMerge>
</filter>`

const bild = (inhalt: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-128 -128 256 256" width="${GROESSE}" height="${GROESSE}">${DEFS}${RAND}<g filter="url(#rand)">${inhalt}</g></svg>`,
  )

async function zeichnen() {
  mkdirSync('backend/media/sticker', { recursive: true })
  for (const [name, zeichnung] of Object.entries(STICKER)) {
    const bilder = Array.from({ length: BILDER }, (_, i) => ({
      input: bild(zeichnung(i / BILDER)),
      left: i * GROESSE,
      top: 0,
    }))
    const grund = { width: BILDER * GROESSE, height: GROESSE, channels: 4 as const, background: '#0000' }
    await sharp({ create: grund })
      .composite(bilder)
      .webp({ quality: 72, alphaQuality: 80, effort: 6 })
      .toFile(`backend/media/sticker/${name}.webp`)
  }
}

void zeichnen()
