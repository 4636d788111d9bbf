import type { Weiterleitungsziel } from './typen'

/** So many targets at once, where the back end names no other number. */
export const MAX_ZIELE = 20

/** A chat and a group may have the same id. */
export const zielSchluessel = ({ art, id }: Pick<Weiterleitungsziel, 'art' | 'id'>): string => `${art}:${id}`
