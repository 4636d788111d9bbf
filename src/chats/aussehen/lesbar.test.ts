import { kontrast, LESBAR, schriftAuf, WEISS } from '@/shell/aussehen/kontrast'
import { meineBlase } from '@/shell/aussehen/useBlase'
import { DUNKEL, F, type Palette, themaAnwenden } from '@/shell/thema'
import { AKZENTE, FARBEN } from '../../../backend/chats/aussehen/angebot'
import { hakenFarbe } from '../Haken'

/** A word or a sign on its ground, and how much they must differ. */
type Paar = [was: string, vorn: string, grund: string, mindestens: number]

/** What fine signs and marks need. */
const ZEICHEN = 3

const TEXTE = [
  'milch',
  'nebel',
  'korallText',
  'violettText',
  'minzeText',
  'rotText',
  'blauText',
  'goldText',
] as const
const EBENEN = ['nacht', 'pflaume', 'pflaumeHell'] as const

/** Colours as members mix them, among them those where black and white are nearly alike. */
const EIGENE = [
  '#000000',
  '#ffffff',
  '#767676',
  '#777777',
  '#ff0000',
  '#00ff00',
  '#0000ff',
  '#ffff00',
  '#008b8b',
]

/** A colour with transparency as it comes out on its ground. */
function gemischt(vorn: string, grund: string): string {
  const [r = 0, g = 0, b = 0, a = 1] = vorn.startsWith('#')
    ? teile(vorn).map((wert, i) => (i === 3 ? wert / 255 : wert))
    : (vorn.match(/[\d.]+/g) ?? []).map(Number)
  const unten = teile(grund)
  return `#${[r, g, b].map((wert, i) => hex(wert * a + (unten[i] ?? 0) * (1 - a))).join('')}`
}
const teile = (farbe: string) => (farbe.match(/[\da-f]{2}/gi) ?? []).map((teil) => Number.parseInt(teil, 16))
const hex = (wert: number) => Math.round(wert).toString(16).padStart(2, '0')

/** On every surface, also over a background: what stands there brings the page's colour along. */
const flaechen = (f: Palette): Paar[] => [
  ...TEXTE.flatMap((text) => EBENEN.map((ebene): Paar => [`${text} ${ebene}`, f[text], f[ebene], LESBAR])),
  ['warnText', f.warnText, f.warnBg, LESBAR],
  ...[f.minze, f.korall, f.rot, '#ffc857'].map((grund): Paar => ['badge', schriftAuf(grund), grund, LESBAR]),
]

function blase(farbe: string): Paar[] {
  const { grund, schrift, abgesetzt } = meineBlase({ blase_wert: farbe, blase_schrift: schriftAuf(farbe) })
  return [
    ['words', schrift, grund, LESBAR],
    ['star', meineBlase({ blase_schrift: schrift }).stern, grund, ZEICHEN],
    ['quote', schrift, gemischt(abgesetzt, grund), LESBAR],
    ...[false, true].map((gelesen): Paar => {
      return ['ticks', gemischt(hakenFarbe(schrift, gelesen), grund), grund, ZEICHEN]
    }),
  ]
}

test('whatever colours a member chooses, all words can be read in both themes', () => {
  const schlecht = (wo: string, paare: Paar[]) =>
    paare
      .filter(([, vorn, grund, mindestens]) => kontrast(vorn, grund) < mindestens)
      .map(([was, vorn, grund]) => `${wo} ${was}: ${vorn} on ${grund} ${kontrast(vorn, grund).toFixed(2)}`)

  const funde: string[] = []
  for (const thema of ['hell', 'dunkel'] as const) {
    for (const { id, farbe } of AKZENTE) {
      themaAnwenden(thema, false, farbe)
      funde.push(...schlecht(`${thema} ${id}`, flaechen(F)))
      // Buttons and the standard bubbles have white on the accent. That of the brand is as it is.
      if (farbe) funde.push(...schlecht(`${thema} ${id}`, [['on accent', WEISS, farbe, LESBAR]]))
    }
  }
  for (const farbe of [...FARBEN.flatMap(({ farbe = [] }) => farbe), DUNKEL.korall, ...EIGENE]) {
    funde.push(...schlecht(farbe, blase(farbe)))
  }
  expect(funde).toEqual([])
})
