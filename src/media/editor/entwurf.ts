import type { Overlay, Stickerstueck, Strichzug, Textstueck } from '../overlay/typen'

/** Keeps a piece the same while others come and go. */
type Mit<T> = T & { nr: number }

/** What the member has put over a picture so far. */
export interface Entwurf {
  texte: readonly Mit<Textstueck>[]
  sticker: readonly Mit<Stickerstueck>[]
  striche: readonly Strichzug[]
  filter: string
  weich: number
  rahmen: string
  verlauf: string
  /** What is being written and does not lie on the picture yet; colour and style hold for what follows. */
  worte: { text: string; farbe: string; stil: string }
  ort: { text: string; stil: string }
}

export type Werkzeug = 'filter' | 'weich' | 'zeichnen' | 'text' | 'sticker' | 'rahmen' | 'verlauf'

export const ANFANG: Entwurf = {
  texte: [],
  sticker: [],
  striche: [],
  filter: 'original',
  weich: 0,
  rahmen: '',
  verlauf: '',
  worte: { text: '', farbe: '#ffffff', stil: '' },
  ort: { text: '', stil: 'digital' },
}

let letzte = 0

/** Below those that are there already. */
const darunter = (schritt: number, n: number) => 0.3 + Math.min(0.4, schritt * n)

export function mitText(entwurf: Entwurf, text: string, farbe: string, stil?: string): Entwurf {
  const neu = { text: text.trim(), x: 0.5, y: darunter(0.08, entwurf.texte.length), farbe, groesse: 1.2 }
  if (!neu.text) return entwurf
  return { ...entwurf, texte: [...entwurf.texte, { ...neu, ...(stil && { stil }), nr: ++letzte }] }
}

const ORTE = {
  bild: { y: 0.45, groesse: 1 },
  saison: { y: 0.6, groesse: 1.6 },
  emoji: { y: 0.55, groesse: 1.6 },
}

export const mitSticker = (entwurf: Entwurf, art: keyof typeof ORTE, motiv: string): Entwurf => ({
  ...entwurf,
  sticker: [...entwurf.sticker, { art, motiv, x: 0.5, ...ORTE[art], nr: ++letzte }],
})

export function mitInfo(entwurf: Entwurf, motiv: string, stil: string, text: string): Entwurf {
  const worte = text.trim().slice(0, 40)
  if (!worte) return entwurf
  const neu: Mit<Stickerstueck> = {
    art: 'info',
    motiv,
    stil,
    text: worte,
    x: 0.5,
    y: darunter(0.07, entwurf.sticker.length),
    groesse: 1,
    drehung: stil === 'stempel' ? -8 : 0,
    nr: ++letzte,
  }
  return { ...entwurf, sticker: [...entwurf.sticker, neu] }
}

/** With pieces that come along with the picture, as they are. */
export const mitStickern = (entwurf: Entwurf, dazu: readonly Stickerstueck[] = []): Entwurf => ({
  ...entwurf,
  sticker: [...entwurf.sticker, ...dazu.map((eines) => ({ ...eines, nr: ++letzte }))],
})

/** Puts onto the picture what the member has written for it. */
export const mitWorten = (entwurf: Entwurf, text = entwurf.worte.text): Entwurf => {
  const { farbe, stil } = entwurf.worte
  return { ...mitText(entwurf, text, farbe, stil), worte: { text: '', farbe, stil } }
}

export const mitOrt = (entwurf: Entwurf): Entwurf => {
  const { text, stil } = entwurf.ort
  return { ...mitInfo(entwurf, 'ort', stil, text), ort: { text: '', stil } }
}

export const mitStrich = (entwurf: Entwurf, farbe: string, punkte: Strichzug['punkte']): Entwurf =>
  punkte.length ? { ...entwurf, striche: [...entwurf.striche, { farbe, dicke: 12, punkte }] } : entwurf

type Liste = 'texte' | 'sticker'

/** A piece has moved, grown or turned. */
export const geaendert = (
  entwurf: Entwurf,
  liste: Liste,
  nr: number,
  neu: Partial<Stickerstueck>,
): Entwurf => ({
  ...entwurf,
  [liste]: entwurf[liste].map((eines) => (eines.nr === nr ? { ...eines, ...neu } : eines)),
})

export const ohne = (entwurf: Entwurf, liste: Liste, nr: number): Entwurf => ({
  ...entwurf,
  [liste]: (entwurf[liste] as readonly { nr: number }[]).filter((eines) => eines.nr !== nr),
})

/** Takes back the last piece: of the tool in hand, else of the others. */
export function zurueck(entwurf: Entwurf, werkzeug?: Werkzeug): Entwurf {
  const { texte, sticker, striche } = entwurf
  const reihe = [
    werkzeug === 'zeichnen' && 'striche',
    werkzeug === 'sticker' && 'sticker',
    'texte',
    'striche',
    'sticker',
  ] as const
  const da = { texte, sticker, striche }
  const liste = reihe.find((eine) => eine && da[eine].length)
  return liste ? { ...entwurf, [liste]: da[liste].slice(0, -1) } : entwurf
}

export const istLeer = (entwurf: Entwurf): boolean => overlayVon(entwurf) === undefined

const rund = (wert: number, stellen: number): number => Number(wert.toFixed(stellen))

/** The record that goes along with the picture; undefined when nothing lies over it. */
export function overlayVon(entwurf: Entwurf): Overlay | undefined {
  // Whoever sends does not mean to leave out what they have just typed.
  const { texte, sticker, striche, filter, weich, rahmen, verlauf } = mitOrt(mitWorten(entwurf))
  const overlay: Overlay = {
    ...(texte.length && {
      texte: texte.map(({ text, x, y, farbe, groesse, stil }) => ({
        text,
        x: rund(x, 3),
        y: rund(y, 3),
        farbe,
        groesse,
        ...(stil && { stil }),
      })),
    }),
    ...(sticker.length && { sticker: sticker.map(stickerVon) }),
    ...(striche.length && {
      striche: striche.map(({ farbe, dicke, punkte }) => ({
        farbe,
        dicke,
        punkte: punkte.map(([x, y]): [number, number] => [rund(x, 4), rund(y, 4)]),
      })),
    }),
    ...(filter !== 'original' && { filter }),
    ...(weich && { weich }),
    ...(rahmen && { rahmen }),
    ...(verlauf && { verlauf }),
  }
  return Object.keys(overlay).length ? overlay : undefined
}

function stickerVon({
  art,
  motiv,
  x,
  y,
  groesse = 1,
  drehung = 0,
  stil,
  text,
}: Stickerstueck): Stickerstueck {
  const gedreht = rund(drehung, 1)
  return {
    art,
    motiv,
    x: rund(x, 3),
    y: rund(y, 3),
    groesse: rund(groesse, 3),
    ...(gedreht && { drehung: gedreht }),
    ...(art === 'info' && { stil: stil ?? 'digital', text }),
  }
}
