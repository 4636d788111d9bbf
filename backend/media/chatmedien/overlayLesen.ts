import type { Overlay } from '../../../src/media/overlay/typen'
import { Abweisung } from '../../Abweisung'
import { text, zahl } from '../../lesen'
import { t } from '../../texte'

const STUECKE_MAX = 100
const STRICHE_MAX = 200
const PUNKTE_MAX = 400

/** Reads one field; what can't be right ends the call. */
export type Feld = (wert: unknown) => unknown

export const kurz =
  (max: number): Feld =>
  (wert) =>
    text(wert).slice(0, max)

const zwischen =
  (min: number, max: number): Feld =>
  (wert) =>
    Math.min(max, Math.max(min, zahl(wert)))

const anteil = zwischen(0, 1)

const farbe: Feld = (wert) => {
  if (!/^#[0-9a-f]{6}$/i.test(text(wert))) unlesbar()
  return wert
}

export const liste =
  (max: number, eines: Feld): Feld =>
  (wert) =>
    Array.isArray(wert) && wert.length <= max ? wert.map(eines) : unlesbar()

/** Takes these fields over, where they are there; all others end here. */
export const satz =
  (felder: Record<string, Feld>): Feld =>
  (wert) => {
    if (typeof wert !== 'object' || wert === null) unlesbar()
    const da = Object.entries(wert as object)
    return Object.fromEntries(
      Object.entries(felder).flatMap(([name, lesen]) => {
        const gesendet = da.find(([einer]) => einer === name)?.[1]
        return gesendet === undefined || gesendet === null ? [] : [[name, lesen(gesendet)]]
      }),
    )
  }

export const ort = { x: anteil, y: anteil }

export const stickerstueck = satz({
  art: kurz(10),
  motiv: kurz(40),
  ...ort,
  groesse: zwischen(0.3, 4),
  drehung: zwischen(-180, 180),
  stil: kurz(40),
  text: kurz(40),
})

/** What can lie over any picture. */
export const BILDFELDER = {
  texte: liste(
    STUECKE_MAX,
    satz({ text: kurz(200), ...ort, farbe, groesse: zwischen(0.3, 4), stil: kurz(40) }),
  ),
  sticker: liste(STUECKE_MAX, stickerstueck),
  striche: liste(
    STRICHE_MAX,
    satz({ farbe, dicke: zwischen(1, 200), punkte: liste(PUNKTE_MAX, liste(2, anteil)) }),
  ),
  filter: kurz(40),
  weich: zwischen(0, 20),
  rahmen: kurz(40),
  verlauf: kurz(40),
}

/** What a member has put over a picture, out of its JSON; undefined for nothing. */
export const overlayLesen = (json = ''): Overlay | undefined =>
  darueberLesen(satz(BILDFELDER), json) as Overlay

export function darueberLesen(lesen: Feld, json: string): unknown {
  if (!json) return undefined
  try {
    return lesen(JSON.parse(json))
  } catch {
    return unlesbar()
  }
}

export function unlesbar(): never {
  throw new Abweisung(400, t('abw.overlay', 'Was über dem Bild liegt, können wir so nicht lesen.'))
}
