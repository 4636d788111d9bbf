import type { Nachricht } from '../typen'

/** What a member is writing. */
export interface Entwurf {
  text: string
  /** The message that it answers. */
  antwortAuf?: Nachricht
  /** The message whose new words these are. */
  bearbeitet?: Nachricht
  /** Whom the names picked in it mean, by their numbers in the chat. */
  gemeint?: Record<string, number>
}

/** The first stands in the composer. The others wait until it is free, such as words that an edit has pushed aside. */
export type Entwuerfe = readonly Entwurf[]

const LEER: Entwurf = { text: '' }

export const imFeld = ([erster = LEER]: Entwuerfe): Entwurf => erster

const geordnet = (alle: Entwurf[]): Entwuerfe =>
  alle.filter(({ text, antwortAuf, bearbeitet }) => text || antwortAuf || bearbeitet)

export const geaendert = (alle: Entwuerfe, neu: Partial<Entwurf>): Entwuerfe =>
  geordnet([{ ...imFeld(alle), ...neu }, ...alle.slice(1)])

/** The numbers of those picked whose names still stand in the text. */
export const erwaehnte = ({ text, gemeint = {} }: Entwurf): number[] =>
  Object.entries(gemeint).flatMap(([name, nr]) => (text.includes(`@${name}`) ? nr : []))

/** The same text may be brought along again before it was sent. */
export const mitVorschlag = (alle: Entwuerfe, text: string): Entwuerfe =>
  alle.some((einer) => einer.text === text) ? alle : geordnet([{ text }, ...alle])

/** Those of an earlier run come after what has been begun since. */
export const mitFrueheren = (alle: Entwuerfe, fruehere: Entwuerfe): Entwuerfe => [
  ...alle,
  ...fruehere.filter(({ text }) => !alle.some((einer) => einer.text === text)),
]

export const abgeschickt = (alle: Entwuerfe): Entwuerfe => alle.slice(1)

/** Whoever answers in the middle of an edit comes back to it afterwards. */
export const antwort = (alle: Entwuerfe, antwortAuf: Nachricht): Entwuerfe =>
  imFeld(alle).bearbeitet ? [{ text: '', antwortAuf }, ...alle] : geaendert(alle, { antwortAuf })

/** An edit pushes aside what is being written, but takes the place of another edit. */
export const bearbeitung = (alle: Entwuerfe, nachricht: Nachricht): Entwuerfe => [
  { text: nachricht.text, bearbeitet: nachricht },
  ...(imFeld(alle).bearbeitet ? alle.slice(1) : alle),
]
