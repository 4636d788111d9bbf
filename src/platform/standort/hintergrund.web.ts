import type { Stelle } from './stelle'

/** A browser tells where it is while its page is open. */
export const imHintergrund = (_aufgabe: string, _melden: (stelle?: Stelle) => Promise<void>): void =>
  undefined

export const kannHintergrund = async (): Promise<boolean> => false

export const orten = async (_aufgabe: string, _titel: string, _text: string): Promise<void> => undefined

export const nichtMehrOrten = async (_aufgabe: string): Promise<void> => undefined
