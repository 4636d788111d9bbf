import type { Nachricht } from './typen'

/** What a member is writing. */
export interface Entwurf {
  text: string
  /** The message that it answers. */
  antwortAuf?: Nachricht
  /** The message whose new words these are. */
  bearbeitet?: Nachricht
}

/**
 * The first stands in the composer. The others wait until it is free: words that could not be sent while
 * something new was being typed, or that an edit has pushed aside.
 */
export type Entwuerfe = readonly Entwurf[]

const LEER: Entwurf = { text: '' }

export const imFeld = ([erster = LEER]: Entwuerfe): Entwurf => erster

export const geordnet = (alle: Entwurf[]): Entwuerfe =>
  alle.filter(({ text, antwortAuf, bearbeitet }) => text || antwortAuf || bearbeitet)

export const geaendert = (alle: Entwuerfe, neu: Partial<Entwurf>): Entwuerfe =>
  geordnet([{ ...imFeld(alle), ...neu }, ...alle.slice(1)])

export const abgeschickt = (alle: Entwuerfe): Entwuerfe => alle.slice(1)

export const gescheitert = (alle: Entwuerfe, entwurf: Entwurf): Entwuerfe =>
  geordnet([...alle.slice(0, 1), { ...entwurf }, ...alle.slice(1)])

export const bearbeitung = (alle: Entwuerfe, nachricht: Nachricht): Entwuerfe => [
  { text: nachricht.text, bearbeitet: nachricht },
  ...alle,
]
