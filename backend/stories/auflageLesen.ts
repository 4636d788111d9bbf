import { SCHRIFT } from '../../src/media/kreativ/story/masse'
import type { Storysticker, Textstatus } from '../../src/media/kreativ/story/typen'
import type { Overlay } from '../../src/media/overlay/typen'
import { eintrag } from '../../src/shell/eintrag'
import { BESCHRIFTUNG_MAX } from '../../src/stories/grenzen'
import { istKarte } from '../../src/stories/istKarte'
import type { Auflage } from '../../src/stories/typen'
import { Abweisung } from '../Abweisung'
import * as lesen from '../lesen'
import {
  BILDFELDER,
  darueberLesen,
  type Feld,
  kurz,
  liste,
  ort,
  satz,
  stickerstueck,
  unlesbar,
} from '../media/chatmedien/overlayLesen'
import { t } from '../texte'
import { istStueck } from './musik/stuecke'

const STICKER_MAX = 100
/** The longest story that is nothing but a text. */
export const TEXT_MAX = 700

/** A text that must be there. */
const worte =
  (max: number): Feld =>
  (wert) =>
    lesen.text(wert).trim().slice(0, max) || unlesbar()

const optionen: Feld = (wert) =>
  Array.isArray(wert) && wert.length >= 2 && wert.length <= 4 ? wert.map(worte(40)) : unlesbar()

const ganz =
  (felder: Record<string, Feld>): Feld =>
  (wert) => {
    const gelesen = satz(felder)(wert) as object
    return Object.keys(felder).every((name) => name in gelesen) ? gelesen : unlesbar()
  }

const KARTEN: Record<Storysticker['art'], Feld> = {
  ort: ganz({ art: kurz(10), ...ort, name: worte(80) }),
  frage: ganz({ art: kurz(10), ...ort, frage: worte(120) }),
  raum: ganz({ art: kurz(10), ...ort, raum: worte(40) }),
  komm_mit: ganz({ art: kurz(10), ...ort, erlebnis_id: worte(60) }),
  umfrage: ganz({ art: kurz(10), ...ort, umfrage: ganz({ frage: worte(120), optionen }) }),
}

const auflage = satz({
  ...BILDFELDER,
  sticker: liste(STICKER_MAX, (wert) => {
    const art = typeof wert === 'object' && wert && 'art' in wert ? wert.art : undefined
    return (eintrag(KARTEN, art) ?? stickerstueck)(wert)
  }),
  beschriftung: kurz(BESCHRIFTUNG_MAX),
  musik: (wert) => (istStueck(wert) ? wert : undefined),
})

/** What a member has put over a story's picture. */
export function auflageLesen(json = ''): Auflage {
  const gelesen = (darueberLesen(auflage, json) ?? {}) as Auflage
  for (const art of ['umfrage', 'komm_mit']) {
    if ((gelesen.sticker ?? []).filter((s) => s.art === art).length > 1) unlesbar()
  }
  return gelesen
}

/** The same apart: what is drawn into the picture, and the cards that cover some of it. */
export function getrennt({ sticker = [], texte, beschriftung, musik, textstatus, ...rest }: Auflage) {
  const overlay: Overlay = { ...rest, texte, sticker: sticker.flatMap((s) => (istKarte(s) ? [] : s)) }
  return { overlay, karten: sticker.filter(istKarte) }
}

/** The words of a story that is nothing else. */
export function textstatusLesen(von: Partial<Record<keyof Textstatus, unknown>>): Textstatus {
  const worte = lesen.text(von.text).trim()
  if (worte.length > TEXT_MAX) throw zuLang(TEXT_MAX)
  const [hintergrund, schrift] = [lesen.text(von.hintergrund), lesen.text(von.schrift)]
  if (!worte || !/^#[\da-f]{6}$/i.test(hintergrund) || !Object.hasOwn(SCHRIFT, schrift)) unlesbar()
  return { text: worte, hintergrund, schrift: schrift as keyof typeof SCHRIFT }
}

export const zuLang = (max: number) =>
  new Abweisung(400, t('abw.story_lang', 'In einer Story hat der Text höchstens {max} Zeichen.', { max }))
