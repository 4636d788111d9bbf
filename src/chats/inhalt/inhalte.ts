import { album } from './album'
import { anruf } from './anruf'
import { dokument, erlebnis, kontakt, live, ort, timer, umfrage, unbekannt } from './beilagen'
import { empfehlung } from './empfehlung'
import { foto } from './foto'
import type { Inhalt, Traeger } from './Inhalt'
import { sprache } from './sprache'
import { sticker } from './sticker'
import { video } from './video'

/**
 * All that a message can hold besides its text. A new kind is a file beside these and its line here; how it looks
 * stands in `ansichten.tsx`.
 */
const INHALTE: readonly Inhalt[] = [
  album,
  foto,
  video,
  sprache,
  sticker,
  ort,
  live,
  erlebnis,
  umfrage,
  kontakt,
  timer,
  dokument,
  unbekannt,
  empfehlung,
  anruf,
]

export const inhaltVon = (traeger: Traeger): Inhalt | undefined => INHALTE.find((einer) => einer.in(traeger))

/** A message in one line, as a quote or a pin shows it. */
export const inWorten = (traeger: Traeger & { text: string }): string =>
  traeger.text || inhaltVon(traeger)?.worte(traeger) || ''
