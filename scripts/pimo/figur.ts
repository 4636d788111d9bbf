/** Pimo, drawn around the origin with a radius of 100. */
import marke from '../../src/shell/marke.json'

const { korall: KORALL, violett: VIOLETT } = marke
const DUNKEL = '#4a1259'

export const DEFS = `<defs>
  <linearGradient id="haut" x1="0.1" y1="0" x2="0.9" y2="1">
    <stop offset="0" stop-color="#ff6f8f"/>
    <stop offset="0.45" stop-color="${KORALL}"/>
    <stop offset="1" stop-color="${VIOLETT}"/>
  </linearGradient>
  <linearGradient id="haut2" x1="0.1" y1="0" x2="0.9" y2="1">
    <stop offset="0" stop-color="#b58cff"/>
    <stop offset="0.5" stop-color="${VIOLETT}"/>
    <stop offset="1" stop-color="#4f6bff"/>
  </linearGradient>
  <radialGradient id="licht" cx="0.32" cy="0.22" r="0.55">
    <stop offset="0" stop-color="#fff" stop-opacity="0.5"/>
    <stop offset="1" stop-color="#fff" stop-opacity="0"/>
  </radialGradient>
</defs>`

/** Places a drawing: moved, then turned in degrees, then sized. */
export const an = (x: number, y: number, inhalt: string, drehung = 0, groesse = 1): string =>
  `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${drehung.toFixed(2)}) scale(${groesse.toFixed(3)})">${inhalt}</g>`

const strich = (weg: string, breite = 11, farbe = '#fff') =>
  `<path d="${weg}" fill="none" stroke="${farbe}" stroke-width="${breite}" stroke-linecap="round" stroke-linejoin="round"/>`

const herz = (farbe = '#fff') =>
  `<path d="M0 30 C-46 -2 -32 -36 -12 -32 C-4 -31 0 -24 0 -20 C0 -24 4 -31 12 -32 C32 -36 46 -2 0 30Z" fill="${farbe}"/>`

/** A heart that shows on every ground. */
export const grossesHerz = an(0, 0, `<g stroke="#fff" stroke-width="6">${herz('#ff2d5b')}</g>`)

export const stern = (farbe = '#ffd166') =>
  `<path d="M0 -24 C3 -7 7 -3 24 0 C7 3 3 7 0 24 C-3 7 -7 3 -24 0 C-7 -3 -3 -7 0 -24Z" fill="${farbe}"/>`

export const traene = `<path d="M0 -18 C10 -4 14 4 14 10 A14 14 0 0 1 -14 10 C-14 4 -10 -4 0 -18Z" fill="#8fdcff"/>`

const auge = `<ellipse rx="14" ry="19" fill="#fff"/><circle cx="2" cy="3" r="8.5" fill="${DUNKEL}"/><circle cx="5" cy="-1" r="3" fill="#fff"/>`
const froh = strich('M-15 6 Q0 -16 15 6')
const zu = strich('M-15 -4 Q0 12 15 -4')

const AUGEN = {
  offen: [auge, auge],
  gross: [an(0, -4, auge, 0, 1.3), an(0, -4, auge, 0, 1.3)],
  froh: [froh, froh],
  zu: [zu, zu],
  zwinkern: [auge, froh],
  herzen: [an(0, 0, herz(), 0, 0.72), an(0, 0, herz(), 0, 0.72)],
  traurig: [auge + strich('M-16 -22 L12 -32', 8), auge + strich('M16 -22 L-12 -32', 8)],
}

const MUND = {
  laecheln: strich('M-26 0 Q0 28 26 0'),
  lachen: `<path d="M-34 -6 Q0 -2 34 -6 Q32 38 0 38 Q-32 38 -34 -6Z" fill="${DUNKEL}"/><path d="M-20 27 Q0 10 20 27 Q12 38 0 38 Q-12 38 -20 27Z" fill="${KORALL}"/>`,
  kuss: `<ellipse cy="8" rx="11" ry="13" fill="${DUNKEL}"/>`,
  o: `<ellipse cy="12" rx="15" ry="20" fill="${DUNKEL}"/>`,
  gaehnen: `<ellipse cy="10" rx="18" ry="16" fill="${DUNKEL}"/>`,
  traurig: strich('M-22 16 Q0 -8 22 16'),
  zunge: `${strich('M-28 0 Q0 26 28 0')}<path d="M0 13 Q14 12 24 4 Q32 30 16 34 Q2 36 0 13Z" fill="#ff9db4"/>`,
}

export interface Gesicht {
  augen: keyof typeof AUGEN
  mund: keyof typeof MUND
  /** Where the face looks, in points. */
  x?: number
  y?: number
  /** Pimo's friend. */
  freund?: boolean
}

export function pimo({ augen, mund, x = 0, y = 0, freund }: Gesicht): string {
  const [links, rechts] = AUGEN[augen]
  const wange = '<ellipse rx="13" ry="8" fill="#ffd0dc" opacity="0.55"/>'
  return `
    <circle r="100" fill="url(#${freund ? 'haut2' : 'haut'})"/>
    <circle r="100" fill="url(#licht)"/>
    ${an(
      x,
      y,
      an(-34, -14, links ?? '') +
        an(34, -14, rechts ?? '') +
        an(-64, 18, wange) +
        an(64, 18, wange) +
        an(0, 26, MUND[mund]),
      0,
      1.14,
    )}`
}

/** A mitten; its thumb points to the left. */
export const hand = `<path d="M-6 -30 C14 -34 26 -18 24 4 C22 26 8 32 -8 28 C-22 24 -24 10 -22 4 C-34 2 -40 -8 -34 -14 C-28 -20 -20 -14 -16 -10 C-18 -22 -14 -28 -6 -30Z" fill="url(#haut)" stroke="#fff" stroke-width="5"/>`

/** A fist with its thumb up. */
export const daumen = `<path d="M-24 -4 C-12 -8 -8 -22 -6 -38 C-4 -48 12 -46 12 -32 C12 -22 10 -14 8 -8 L30 -8 C42 -8 42 8 34 10 C40 14 38 24 30 26 C34 32 28 40 20 40 L-10 40 C-18 40 -20 36 -24 34Z" fill="url(#haut)" stroke="#fff" stroke-width="5" stroke-linejoin="round"/>`

/** Two palms pressed together. */
export const beten = `<g fill="url(#haut)" stroke="#fff" stroke-width="5" stroke-linejoin="round">
  <path d="M0 -44 C-14 -40 -18 -22 -26 2 C-32 18 -30 34 -14 38 L0 38Z"/>
  <path d="M0 -44 C14 -40 18 -22 26 2 C32 18 30 34 14 38 L0 38Z"/>
</g>`

export const hut = `
  <path d="M-34 0 L4 -76 L40 6 Q2 18 -34 0Z" fill="#ffd166"/>
  <path d="M-14 -38 L26 -22 M-28 -10 L38 6" stroke="${KORALL}" stroke-width="9"/>
  <circle cx="4" cy="-78" r="11" fill="#fff"/>`

const BUNT = ['#6bffb0', '#ffd166', '#8fdcff', '#ff9db4', '#a06bff']

/** A piece of confetti. */
export const schnipsel = (nummer: number) =>
  `<rect x="-9" y="-5" width="18" height="10" rx="3" fill="${BUNT[nummer % BUNT.length]}"/>`

export const z = `<path d="M-12 -12 H12 L-12 12 H12" fill="none" stroke="#a06bff" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`
