import type { Storysticker, Storytext } from '@/media/kreativ/story/typen'
import type { GewaehltesMedium } from '@/media/senden/gewaehlt'

/** So many stories a member makes and posts at once. */
export const STORY_FOLGE_MAX = 30

/** One photo or film, and what the member has put over it. */
export interface Storyteil {
  medium: GewaehltesMedium
  texte: readonly Storytext[]
  sticker: readonly Storysticker[]
  beschriftung: string
  /** Its entry in the outbox, where the back end has not taken it. */
  auftrag?: string
  /** Where it belongs in the series with which it was posted. */
  folge?: { serie: string; folge: number }
}

export interface Entwurf {
  teile: readonly Storyteil[]
  /** Which of them is on the canvas. */
  stelle: number
}

export const LEER: Entwurf = { teile: [], stelle: 0 }

/** Further photos and films, as many as there is room for; `dabei` lies on the first where there was none. */
export function mitMedien(
  { teile, stelle }: Entwurf,
  neue: readonly GewaehltesMedium[],
  dabei: readonly Storysticker[] = [],
): Entwurf {
  const dazu = neue.slice(0, STORY_FOLGE_MAX - teile.length).map(
    (medium, i): Storyteil => ({
      medium,
      texte: [],
      sticker: teile.length + i ? [] : dabei,
      beschriftung: '',
    }),
  )
  return dazu.length ? { teile: [...teile, ...dazu], stelle: teile.length } : { teile, stelle }
}

/** What is on the canvas has changed. */
export const geaendert = ({ teile, stelle }: Entwurf, aendern: (teil: Storyteil) => Storyteil): Entwurf => ({
  teile: teile.map((teil, i) => (i === stelle ? aendern(teil) : teil)),
  stelle,
})

/** The one on the canvas changes places with a neighbour, and stays on the canvas. */
export function verschoben({ teile, stelle }: Entwurf, schritt: -1 | 1): Entwurf {
  const ziel = stelle + schritt
  const [dieser, nachbar] = [teile[stelle], teile[ziel]]
  if (!dieser || !nachbar) return { teile, stelle }
  return { teile: teile.with(stelle, nachbar).with(ziel, dieser), stelle: ziel }
}

export function ohneDiesen({ teile, stelle }: Entwurf): Entwurf {
  const rest = teile.toSpliced(stelle, 1)
  return { teile: rest, stelle: Math.max(0, Math.min(stelle, rest.length - 1)) }
}

export const istLeer = ({ texte, sticker, beschriftung }: Storyteil): boolean =>
  !texte.length && !sticker.length && !beschriftung.trim()

/** A written text takes the place of the one it was; without words it is gone. */
export function mitText(teil: Storyteil, nr: number, worte: Omit<Storytext, 'x' | 'y'>): Storyteil {
  const text = worte.text.trim()
  const { texte } = teil
  const bisher = texte[nr]
  if (!text) return { ...teil, texte: texte.filter((einer) => einer !== bisher) }
  if (bisher) return { ...teil, texte: texte.with(nr, { ...bisher, ...worte, text }) }
  return { ...teil, texte: [...texte, { ...worte, text, x: 0.5, y: 0.4 }] }
}

/** Of polls and of outings there is one on a story: a new one replaces it. */
export function mitSticker(teil: Storyteil, neuer: Storysticker): Storyteil {
  const einzig = neuer.art === 'umfrage' || neuer.art === 'komm_mit'
  const rest = teil.sticker.filter(({ art }) => !einzig || art !== neuer.art)
  return { ...teil, sticker: [...rest, neuer] }
}

export const kommMit = (erlebnis_id: string): Storysticker => ({
  art: 'komm_mit',
  x: 0.5,
  y: 0.75,
  erlebnis_id,
})

/** What a member types into the form of a sticker. */
interface Stickerworte {
  /** A question, or a place. */
  worte: string
  optionen: readonly string[]
}

/** The sticker made of it; undefined where something is missing. */
export function stickerAus(
  art: 'umfrage' | 'frage' | 'ort',
  { worte, optionen }: Stickerworte,
): Storysticker | undefined {
  const text = worte.trim()
  if (!text) return undefined
  if (art === 'ort') return { art, x: 0.5, y: 0.2, name: text }
  if (art === 'frage') return { art, x: 0.5, y: 0.6, frage: text }
  const antworten = optionen.map((eine) => eine.trim()).filter(Boolean)
  return antworten.length < 2
    ? undefined
    : { art, x: 0.5, y: 0.6, umfrage: { frage: text, optionen: antworten } }
}
