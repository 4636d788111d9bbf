import type { Schriftname, Zeichen } from './zeichen'

/** An emoji's drawing beside the size of the letters, and how far it reaches above the line: as phones' fonts have it. */
const [EMOJI, EMOJI_BREIT, EMOJI_OBEN] = [1.174, 1.245, 0.927]

/** For letters that no font here has, a system's font is asked; about so wide are they. */
const FREMD = 0.62

interface Stueck {
  breite: number
  /** Drawn with its line at this point. */
  bild: (x: number, y: number) => string
}

/** A letter, or an emoji, which is none. One that no font here has can't be drawn by itself. */
interface Grundstueck extends Omit<Stueck, 'bild'>, Partial<Pick<Stueck, 'bild'>> {
  text?: string
}

interface Zeile {
  breite: number
  stuecke: Stueck[]
}

export interface Satz {
  zeilen: Zeile[]
  /** The widest line. */
  breite: number
  /** From a line's upper edge to where its letters stand, and to its lower edge. */
  grundlinie: number
  hoehe: number
}

interface Wie {
  schrift?: Schriftname
  groesse: number
  /** Where it wraps. */
  breite?: number
  /** How high a line is, in sizes; the font's own without. */
  zeilenhoehe?: number
}

const teiler = new Intl.Segmenter('de', { granularity: 'grapheme' })

const entschaerft = (text = ''): string =>
  // What XML can't hold must not end the picture either.
  [...text]
    .filter((eines) => /[^\p{Cc}\p{Cs}\uFFFE\uFFFF]/u.test(eines))
    .join('')
    .replace(/[&<>"']/g, (eines) => `&#${eines.charCodeAt(0)};`)

function stueck(zeichen: Zeichen, eines: string, name: Schriftname, f: number): Grundstueck {
  const emoji = /\p{Emoji_Presentation}|\uFE0F|\u20E3/u.test(eines) ? zeichen.emoji(eines) : undefined
  if (emoji) {
    const mass = (EMOJI * f) / 128
    const rand = ((EMOJI_BREIT - EMOJI) * f) / 2
    return {
      breite: EMOJI_BREIT * f,
      bild: (x, y) =>
        `<g transform="translate(${x + rand} ${y - EMOJI_OBEN * f}) scale(${mass})">${emoji}</g>`,
    }
  }
  const { em, zeichen: glyphen } = zeichen.schriften[name]
  const glyphe = glyphen[eines.normalize('NFC')]
  if (glyphe) {
    const [breite, weg] = glyphe
    const mass = f / em
    return {
      breite: breite * mass,
      text: eines,
      bild: (x, y) =>
        weg ? `<path transform="translate(${x} ${y}) scale(${mass} ${-mass})" d="${weg}"/>` : '',
    }
  }
  return { breite: FREMD * f, text: eines }
}

/**
 * What stands in a line. Letters of other scripts join each other, or run the other way: with one of them in it a
 * system's font sets all that stands between two emojis.
 */
function reihe(stuecke: readonly Grundstueck[], f: number): Stueck[] {
  const eigene = stuecke.flatMap(({ breite, bild }) => (bild ? [{ breite, bild }] : []))
  if (eigene.length === stuecke.length) return eigene
  const laeufe: Grundstueck[] = []
  for (const { breite, bild, text } of stuecke) {
    const letzter = laeufe.at(-1)
    if (text === undefined || letzter?.text === undefined) laeufe.push({ breite, bild, text })
    else Object.assign(letzter, { breite: letzter.breite + breite, text: letzter.text + text })
  }
  return laeufe.map(({ breite, bild, text }) => ({
    breite,
    bild:
      text === undefined && bild
        ? bild
        : (x, y) =>
            `<text x="${x + breite / 2}" y="${y}" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="${f}">${entschaerft(text)}</text>`,
  }))
}

const summe = (stuecke: readonly Grundstueck[]): number =>
  stuecke.reduce((bisher, { breite }) => bisher + breite, 0)

/** Sets a text in lines, as the app does: between words, and within one that is too long. */
export function setzen(zeichen: Zeichen, text: string, wie: Wie): Satz {
  const { schrift = 'sans', groesse: f, breite: platz = Number.POSITIVE_INFINITY, zeilenhoehe } = wie
  const zeilen = text.split('\n').flatMap((absatz) => {
    const umbrochen: Grundstueck[][] = [[]]
    const voll = (mehr: number) => {
      const zeile = umbrochen.at(-1) ?? []
      return zeile.length > 0 && summe(zeile) + mehr > platz
    }
    for (const wort of absatz.match(/\s+|\S+/g) ?? []) {
      const neu = [...teiler.segment(wort)].map(({ segment }) => stueck(zeichen, segment, schrift, f))
      // A blank at the end of a line takes no room.
      if (!wort.trim()) {
        if (!voll(summe(neu))) umbrochen.at(-1)?.push(...neu)
        continue
      }
      if (voll(summe(neu))) umbrochen.push([])
      for (const eines of neu) {
        if (voll(eines.breite)) umbrochen.push([])
        umbrochen.at(-1)?.push(eines)
      }
    }
    return umbrochen
  })
  const { em, oben, unten } = zeichen.schriften[schrift]
  const eigene = ((oben + unten) / em) * f
  const hoehe = zeilenhoehe ? zeilenhoehe * f : eigene
  const gesetzt = zeilen.map((stuecke) => ({ stuecke: reihe(stuecke, f), breite: summe(stuecke) }))
  return {
    zeilen: gesetzt,
    breite: Math.max(...gesetzt.map((zeile) => zeile.breite)),
    grundlinie: (hoehe - eigene) / 2 + (oben / em) * f,
    hoehe,
  }
}

/** Draws its lines around the middle `x`, from the upper edge `y` on. */
export const gezeichnet = ({ zeilen, grundlinie, hoehe }: Satz, x: number, y: number): string =>
  zeilen
    .map(({ stuecke, breite }, i) => {
      let links = x - breite / 2
      return stuecke
        .map((eines) => {
          const bild = eines.bild(links, y + i * hoehe + grundlinie)
          links += eines.breite
          return bild
        })
        .join('')
    })
    .join('')
