import sharp from 'sharp'
import type { Kleidung, Merkmale, Schnitt, Szene } from './gesichter'

export const TINTE = '#221230'

export const form = (d: string, farbe: string, deckung = 1) =>
  `<path d="${d}" fill="${farbe}" opacity="${deckung}"/>`
export const strich = (d: string, farbe: string, breite: number, deckung = 1) =>
  `<path d="${d}" fill="none" stroke="${farbe}" stroke-width="${breite}" stroke-linecap="round" stroke-linejoin="round" opacity="${deckung}"/>`
export const kreis = (x: number, y: number, r: number, farbe: string, deckung = 1) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${farbe}" opacity="${deckung}"/>`
const kasten = (x: number, y: number, b: number, h: number, farbe: string, rund = 0) =>
  `<rect x="${x}" y="${y}" width="${b}" height="${h}" rx="${rund}" fill="${farbe}"/>`
export const gruppe = (lage: string, ...inhalt: string[]) => `<g transform="${lage}">${inhalt.join('')}</g>`
const reihe = (anzahl: number, male: (i: number) => string) =>
  Array.from({ length: anzahl }, (_, i) => male(i)).join('')
const verlauf = (oben: string, unten: string) =>
  `<linearGradient id="grund" x2="0" y2="1"><stop stop-color="${oben}"/><stop offset="1" stop-color="${unten}"/></linearGradient>` +
  kasten(0, 0, 900, 1200, 'url(#grund)')

const tanne = (x: number, y: number, h: number, farbe: string) =>
  form(`M${x} ${y - h} L${x + h * 0.24} ${y} H${x - h * 0.24}Z`, farbe)

const haus = (x: number, breite: number, hoehe: number, farbe: string) =>
  gruppe(
    `translate(${x} ${1200 - hoehe})`,
    kasten(0, 0, breite, hoehe, farbe),
    form(`M-14 4 L${breite / 2} -110 L${breite + 14} 4Z`, '#7a3350'),
    reihe(8, (i) => {
      const [fx, fy] = [breite * (i % 2 ? 0.62 : 0.18), 50 + Math.floor(i / 2) * 150]
      return (
        kasten(fx - 14, fy, breite * 0.2 + 28, 84, '#5d8f86', 4) + kasten(fx, fy, breite * 0.2, 84, '#ffe3a8')
      )
    }),
  )

const hund =
  form('M-120 420 C-130 180 -90 60 0 60 C90 60 130 180 120 420Z', '#c98245') +
  form('M-52 420 C-60 240 -40 130 0 130 C40 130 60 240 52 420Z', '#fff0df') +
  form('M-92 -20 C-92 -110 92 -110 92 -20 C92 60 60 110 0 110 C-60 110 -92 60 -92 -20Z', '#c98245') +
  form('M-16 -84 H16 L26 0 C70 20 60 108 0 108 C-60 108 -70 20 -26 0Z', '#fff0df') +
  form(
    'M-70 -74 C-130 -90 -140 20 -112 62 C-86 50 -76 -10 -70 -74Z M70 -74 C130 -90 140 20 112 62 C86 50 76 -10 70 -74Z',
    '#8f5230',
  ) +
  kreis(-42, -6, 10, TINTE) +
  kreis(42, -6, 10, TINTE) +
  form('M-20 30 H20 Q16 54 0 54 Q-16 54 -20 30Z', TINTE) +
  form('M-16 74 H16 V96 A16 16 0 0 1 -16 96Z', '#ff7f8f') +
  strich('M-30 66 Q-14 82 0 66 Q14 82 30 66', TINTE, 6) +
  strich('M-78 122 Q0 172 78 122', '#ff4f7a', 20)

/** Behind the person, and where needed in front. */
const SZENEN: Record<Szene, { hinten: string; vorn?: string }> = {
  studio: { hinten: verlauf('#ffb199', '#ff7f8f') + kreis(450, 520, 390, '#ffd3b8', 0.7) },
  see: {
    hinten:
      verlauf('#ffd9b8', '#ff9fa0') +
      kreis(690, 250, 74, '#fff1d6') +
      form('M-20 640 L170 330 L300 500 L430 380 L640 600 L780 440 L920 620 V760 H-20Z', '#a67bc4') +
      form('M170 330 L232 411 L190 440 L160 412 L118 415Z M780 440 L826 500 L790 520 L744 482Z', '#fff1ee') +
      form('M-20 700 Q200 560 420 680 T920 640 V800 H-20Z', '#6d4a97') +
      kasten(0, 750, 900, 450, '#5fa3b5') +
      reihe(7, (i) => kasten((i * 337) % 800, 790 + i * 52, 190, 8, '#bfe3e3', 4)),
  },
  altstadt: {
    hinten:
      verlauf('#ffe0c2', '#ffb8a0') +
      haus(-70, 250, 900, '#f7b98b') +
      haus(180, 220, 760, '#fff0dc') +
      haus(400, 230, 840, '#f08f86') +
      haus(630, 300, 960, '#f6d08f'),
  },
  cafe: {
    hinten:
      verlauf('#7b3f5c', '#4a2547') +
      kasten(60, 130, 330, 560, '#ffd9a8', 14) +
      kasten(510, 130, 330, 560, '#ffd9a8', 14) +
      kasten(219, 130, 12, 560, '#7b3f5c') +
      kasten(669, 130, 12, 560, '#7b3f5c') +
      reihe(2, (i) =>
        gruppe(
          `translate(${130 + i * 640} 0)`,
          kasten(-4, 0, 8, 190, TINTE),
          form('M-70 250 Q-60 180 0 180 Q60 180 70 250Z', '#ff7f6a'),
          kreis(0, 254, 24, '#fff4cf'),
        ),
      ),
    vorn:
      kasten(0, 1110, 900, 90, '#c98252') +
      gruppe(
        'translate(690 1010)',
        strich('M60 30 Q112 34 104 66 Q96 92 52 86', '#fff6ec', 16),
        form('M-70 0 H70 Q70 110 20 112 H-20 Q-70 110 -70 0Z', '#fff6ec'),
        kasten(-100, 110, 200, 14, '#f0d9c8', 7),
      ),
  },
  wald: {
    hinten:
      verlauf('#ffe2b0', '#8fbf9f') +
      reihe(9, (i) => tanne(i * 115, 900, 520 + ((i * 97) % 190), '#7fb39a')) +
      reihe(7, (i) => tanne(i * 160 - 40, 1040, 560 + ((i * 131) % 240), '#3f7f74')) +
      kasten(0, 1030, 900, 170, '#2f5f5c'),
  },
  training: {
    hinten:
      verlauf('#cdb4f0', '#9a7bd6') +
      kasten(0, 860, 900, 340, '#5a3b8c') +
      kasten(70, 180, 220, 520, '#e5d7fa', 12) +
      kasten(610, 180, 220, 520, '#e5d7fa', 12) +
      reihe(4, (i) =>
        gruppe(
          `translate(${110 + i * 225} 800)`,
          kasten(-60, -8, 120, 16, TINTE),
          kasten(-70, -44, 30, 88, '#ff4f7a', 8),
          kasten(40, -44, 30, 88, '#ff4f7a', 8),
        ),
      ),
  },
  winter: {
    hinten:
      verlauf('#b9a6ee', '#ffd9d6') +
      form('M-20 760 L210 300 L420 620 L640 250 L920 700 V1200 H-20Z', '#fff6f4') +
      form('M210 300 L420 620 L330 760 L250 560Z M640 250 L920 700 V900 L700 560Z', '#d3c2ee') +
      reihe(6, (i) => tanne(i * 180, 900 + ((i * 67) % 90), 250, '#5a4a8c')) +
      form('M-20 900 Q300 800 920 920 V1200 H-20Z', '#fff6f4') +
      reihe(26, (i) => kreis((i * 373) % 900, (i * 211) % 900, 5 + (i % 3) * 2, '#fff')),
  },
  nacht: {
    hinten:
      verlauf('#3a1d5c', '#c8487f') +
      reihe(7, (i) => kasten(i * 135 - 20, 420 + ((i * 173) % 260), 136, 800, '#2b1745')) +
      reihe(42, (i) =>
        kasten(8 + (i % 7) * 135 + (i % 2) * 46, 700 + Math.floor(i / 7) * 70, 24, 32, '#ffc98a', 3),
      ) +
      reihe(9, (i) =>
        kreis(
          (i * 271) % 900,
          130 + ((i * 149) % 420),
          26 + (i % 3) * 14,
          i % 2 ? '#ff7f8f' : '#ffd27f',
          0.35,
        ),
      ),
  },
  buecher: {
    hinten:
      verlauf('#f6c79c', '#e9a583') +
      reihe(60, (i) => {
        const hoehe = 150 + ((i * 37) % 60)
        const farbe =
          ['#8b3dff', '#ff4f7a', '#fff0dc', '#2f6f73', '#5a2f56'][(i * 7 + Math.floor(i / 3)) % 5] ?? TINTE
        return kasten((i % 15) * 60 + 4, 240 + Math.floor(i / 15) * 260 - hoehe, 50, hoehe, farbe, 4)
      }) +
      reihe(4, (i) => kasten(0, 240 + i * 260, 900, 22, '#9c5a44')) +
      form('M0 0 H900 V1200 H0Z', '#ffd9c2', 0.45),
  },
  hund: {
    hinten:
      verlauf('#bfe3ea', '#fff0d6') +
      form('M-20 720 Q260 520 560 680 T920 620 V1200 H-20Z', '#a8cf8e') +
      form('M-20 860 Q300 740 920 850 V1200 H-20Z', '#7cb37c') +
      kreis(130, 520, 110, '#5f9f7a') +
      kasten(120, 600, 20, 130, '#8f5230'),
    vorn: gruppe('translate(720 850)', hund),
  },
}

const LANG = 'M-148 -40 C-172 -235 172 -235 148 -40 C160 90 206 200 178 400 H-178 C-206 200 -160 90 -148 -40Z'
const KINNLANG =
  'M-148 -40 C-172 -235 172 -235 148 -40 C160 40 196 120 158 196 Q0 230 -158 196 C-196 120 -160 40 -148 -40Z'
const KAPPE = 'M-128 14 C-176 -130 -110 -208 0 -206 C110 -208 176 -130 128 14 '
const SEITLICH = `${KAPPE} C146 -60 30 -70 -44 -134 C-66 -90 -128 -70 -128 14Z`
const LOCKEN = [
  -160, 20, -172, -50, -150, -120, -96, -176, -30, -204, 40, -204, 104, -174, 152, -116, 172, -46, 160, 24,
]

/** Drawn around a head that is centred on 0,0 and reaches from -150 to 185. */
const HAARE: Record<Schnitt, { hinten?: string; vorn: string }> = {
  kurz: { vorn: `${KAPPE} C130 -50 126 -76 102 -96 Q0 -130 -102 -96 C-126 -76 -130 -50 -128 14Z` },
  tolle: {
    vorn: 'M-128 14 C-160 -110 -130 -170 -80 -190 C-20 -256 130 -240 142 -150 C158 -100 146 -50 128 14 C132 -50 124 -70 106 -92 C40 -84 -40 -100 -88 -128 C-116 -90 -130 -50 -128 14Z',
  },
  scheitel: {
    vorn: `${KAPPE} C130 -50 126 -70 110 -84 C40 -90 -30 -110 -66 -132 C-80 -110 -124 -90 -128 14Z`,
  },
  locken: { vorn: `${KAPPE} C126 -60 100 -110 0 -112 C-100 -110 -126 -60 -128 14Z` },
  glatze: { vorn: '' },
  wellen: { hinten: LANG, vorn: SEITLICH },
  bob: { hinten: KINNLANG, vorn: SEITLICH },
  dutt: {
    hinten: 'M-72 -232 A72 66 0 1 1 72 -232 A72 66 0 1 1 -72 -232Z',
    vorn: `${KAPPE} C126 -70 70 -120 0 -134 C-70 -120 -126 -70 -128 14Z`,
  },
  pony: {
    hinten: KINNLANG,
    vorn: `${KAPPE} C136 -30 128 -48 116 -58 Q0 -82 -116 -58 C-128 -48 -136 -30 -128 14Z`,
  },
}

export const GESICHT =
  'M-130 -40 C-130 -190 130 -190 130 -40 C134 100 84 185 0 185 C-84 185 -134 100 -130 -40Z'
const HALS = 'M-62 60 V292 Q0 382 62 292 V60Z'

export const haarHinten = (m: Merkmale) =>
  form(HAARE[m.schnitt].hinten ?? '', m.haar) +
  form(HAARE[m.schnitt].hinten ?? '', TINTE, 0.22) +
  (m.schnitt === 'locken'
    ? reihe(10, (i) => kreis(LOCKEN[i * 2] ?? 0, LOCKEN[i * 2 + 1] ?? 0, 62, m.haar))
    : '')

export const haarVorn = (m: Merkmale) => form(HAARE[m.schnitt].vorn, m.haar)

export function oberkoerper(m: Merkmale, art: Kleidung, farbe: string) {
  const b = m.geschlecht === 'frau' ? 250 : 296
  const rumpf = `M-${b} 900 V500 C-${b} 366 -170 336 -66 290 Q0 380 66 290 C170 336 ${b} 366 ${b} 500 V900Z`
  const falten = strich(`M-${b - 74} 900 L-${b - 64} 560 M${b - 74} 900 L${b - 64} 560`, TINTE, 6, 0.18)
  const details: Record<Kleidung, string> = {
    tshirt: strich('M-74 298 Q0 394 74 298', TINTE, 12, 0.12),
    rollkragen:
      form('M-76 232 Q0 268 76 232 L84 312 Q0 372 -84 312Z', farbe) +
      strich('M-82 304 Q0 362 82 304', TINTE, 6, 0.2),
    hemd:
      form('M-66 290 L0 440 L66 290 Q0 350 -66 290Z', m.haut) +
      form('M-62 262 L-104 320 L-52 416 L0 440Z M62 262 L104 320 L52 416 L0 440Z', farbe) +
      strich('M-104 320 L-52 416 L0 440 L52 416 L104 320 M0 440 V900', TINTE, 5, 0.25) +
      reihe(3, (i) => kreis(16, 490 + i * 90, 7, TINTE, 0.35)),
    blazer:
      form('M-66 290 Q0 380 66 290 L104 400 L0 640 L-104 400Z', '#fff6ee') +
      form('M-76 284 L-142 400 L-96 424 L0 640Z M76 284 L142 400 L96 424 L0 640Z', farbe) +
      strich('M-76 284 L-142 400 L-96 424 L0 640 L96 424 L142 400 L76 284 M0 640 V900', TINTE, 5, 0.35),
    kapuze:
      form(
        'M-70 240 C-170 270 -180 350 -110 380 Q0 440 110 380 C180 350 170 270 70 240 Q90 330 0 366 Q-90 330 -70 240Z',
        farbe,
      ) +
      strich('M-128 368 Q0 446 128 368', TINTE, 7, 0.22) +
      strich('M-40 410 V520 M40 410 V500', '#fff6ee', 9),
  }
  return (
    (art === 'kapuze' ? kreis(0, 300, 104, farbe) + kreis(0, 300, 104, TINTE, 0.25) : '') +
    form(HALS, m.haut) +
    form('M-62 150 H62 V262 Q0 306 -62 244Z', '#7a1f3d', 0.26) +
    form(rumpf, farbe) +
    details[art] +
    falten
  )
}

export function bart(m: Merkmale) {
  const schnauz = 'M0 66 C30 54 60 66 66 94 Q30 86 0 86 Q-30 86 -66 94 C-60 66 -30 54 0 66Z'
  const voll =
    'M-131 0 C-120 60 -90 74 -60 70 Q0 48 60 70 C90 74 120 60 131 0 C138 110 90 204 0 204 C-90 204 -138 110 -131 0Z'
  if (m.bart === 'voll') return form(voll, m.haar)
  if (m.bart === 'stoppeln')
    return `<clipPath id="haut"><path d="${GESICHT}"/></clipPath><g clip-path="url(#haut)">${form(voll, m.haar, 0.2)}</g>`
  return m.bart ? form(schnauz, m.haar) : ''
}

function brille(m: Merkmale) {
  const glas = (x: number) =>
    `<rect x="${x - 41}" y="-37" width="82" height="${m.brille === 'rund' ? 82 : 66}" rx="${m.brille === 'rund' ? 41 : 16}" fill="#fff" fill-opacity="0.12" stroke="${TINTE}" stroke-width="8"/>`
  return m.brille
    ? glas(-54) + glas(54) + strich('M-14 -4 Q0 -14 14 -4 M-95 -8 L-126 -14 M95 -8 L126 -14', TINTE, 8)
    : ''
}

function mund(m: Merkmale, lacht: boolean) {
  const lippen = m.geschlecht === 'frau' ? '#c8324f' : '#b8485c'
  if (!lacht) return strich('M-36 100 Q2 130 38 96', lippen, m.geschlecht === 'frau' ? 12 : 9)
  return `<path d="M-44 92 Q0 104 44 92 Q34 136 0 136 Q-34 136 -44 92Z" fill="#fff" stroke="${lippen}" stroke-width="${m.geschlecht === 'frau' ? 8 : 0}" stroke-linejoin="round"/>`
}

function zuege(m: Merkmale, lacht: boolean) {
  const brauen = 'M-80 -50 Q-56 -66 -32 -54 M80 -50 Q56 -66 32 -54'
  const dicke = m.geschlecht === 'frau' ? 9 : 13
  const wimpern =
    m.geschlecht === 'frau' ? strich('M-72 -6 Q-56 -22 -38 -10 M72 -6 Q56 -22 38 -10', TINTE, 7) : ''
  const lachfalten =
    m.alter > 40
      ? strich('M-98 -2 L-110 -8 M-98 10 L-110 14 M98 -2 L110 -8 M98 10 L110 14', '#7a1f3d', 5, 0.3)
      : ''
  return (
    lachfalten +
    kreis(-54, 2, 11, TINTE) +
    kreis(54, 2, 11, TINTE) +
    wimpern +
    strich(brauen, m.haar, dicke) +
    strich(brauen, TINTE, dicke, 0.3) +
    strich('M6 8 Q26 48 -4 52', '#7a1f3d', 7, 0.45) +
    mund(m, lacht) +
    brille(m)
  )
}

const kopf = (m: Merkmale, lacht: boolean, blick: number) =>
  kreis(-130, 16, 26, m.haut) +
  kreis(130, 16, 26, m.haut) +
  form(GESICHT, m.haut) +
  kreis(blick - 80, 58, 28, '#ff4f5a', 0.15) +
  kreis(blick + 80, 58, 28, '#ff4f5a', 0.15) +
  bart(m) +
  gruppe(`translate(${blick} 0)`, zuege(m, lacht)) +
  haarVorn(m)

const POSEN = [
  { lage: 'translate(450 510) scale(1.36)', neigung: -4, blick: 8, lacht: true },
  { lage: 'translate(400 520) scale(1.08)', neigung: 5, blick: 14, lacht: false },
  { lage: 'translate(470 500) scale(-1.16 1.16)', neigung: 7, blick: 10, lacht: true },
] as const

interface Pose {
  lage: string
  neigung: number
  blick: number
  lacht: boolean
}

function person(m: Merkmale, kleidung: Kleidung, farbe: string, pose: Pose) {
  const drehung = `rotate(${pose.neigung} 0 200)`
  return gruppe(
    pose.lage,
    gruppe(drehung, haarHinten(m)),
    gruppe('translate(0 -46)', oberkoerper(m, kleidung, farbe)),
    gruppe(drehung, kopf(m, pose.lacht, pose.blick)),
  )
}

/** The person alone on a transparent ground, as WebP. */
export function figur(merkmale: Merkmale): Promise<Buffer> {
  const inhalt = person(merkmale, 'kapuze', '#8b3dff', { ...POSEN[0], lage: 'translate(360 300)' })
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 720" width="360" height="360">${inhalt}</svg>`
  return sharp(Buffer.from(svg)).webp().toBuffer()
}

/** A JPEG of 900×1200; each number shows the person in another pose and place. */
export async function portraet(merkmale: Merkmale, nummer: number): Promise<Buffer> {
  const foto = merkmale.fotos[nummer % merkmale.fotos.length]
  const pose = POSEN[nummer % POSEN.length]
  if (!foto || !pose) throw new RangeError(`Kein Foto ${nummer}`)
  const { hinten, vorn = '' } = SZENEN[foto.szene]
  const spiegel = nummer % 2 ? 'translate(900 0) scale(-1 1)' : ''
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="1200">${gruppe(spiegel, hinten)}${person(merkmale, foto.kleidung, foto.farbe, pose)}${vorn}</svg>`
  return sharp(Buffer.from(svg)).jpeg({ quality: 86 }).toBuffer()
}

/** The same upright, as phones take it, 1080×1920; without somebody the scene alone. */
export function hochbild(szene: Szene, wer?: Merkmale, nummer = 0): Promise<Buffer> {
  const { hinten, vorn = '' } = SZENEN[szene]
  const { kleidung, farbe } = wer?.fotos[nummer % wer.fotos.length] ?? {}
  const pose = POSEN[nummer % POSEN.length] ?? POSEN[0]
  const figur = wer && kleidung && farbe ? person(wer, kleidung, farbe, pose) : ''
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1080" height="1920" viewBox="112 0 675 1200">${hinten}${figur}${vorn}</svg>`
  return sharp(Buffer.from(svg)).jpeg({ quality: 84 }).toBuffer()
}

/** A scene without people, as wide as a business's pictures are. */
export function querbild(szene: Szene): Promise<Buffer> {
  const { hinten, vorn = '' } = SZENEN[szene]
  // What lies in front stands at the bottom.
  const oben = vorn ? 600 : 260
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="600" viewBox="0 ${oben} 900 600">${hinten}${vorn}</svg>`
  return sharp(Buffer.from(svg)).jpeg({ quality: 84 }).toBuffer()
}
