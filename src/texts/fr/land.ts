/*
 * Combines imported country names with French texts for searching them.
 */
import type { Uebersetzung } from '../de'
import { laender } from './laender'

/**
 * The spread comes first, so XX, suchen and keiner win over equal keys in laender.
 */
export const land: Uebersetzung['land'] = {
  ...laender,
  XX: 'autre pays',
  suchen: 'Chercher un pays …',
  keiner: 'Aucun pays trouvé',
}
