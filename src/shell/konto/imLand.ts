import { locale } from '../texte'

/** In German some countries bear an article, which "in" and "aus" change. */
const MIT_ARTIKEL: Readonly<Record<string, string>> = {
  'Dominikanische Republik': 'der Dominikanischen Republik',
  Mongolei: 'der Mongolei',
  Niederlande: 'den Niederlanden',
  Philippinen: 'den Philippinen',
  Schweiz: 'der Schweiz',
  Slowakei: 'der Slowakei',
  Türkei: 'der Türkei',
  Ukraine: 'der Ukraine',
  'Vereinigte Arabische Emirate': 'den Vereinigten Arabischen Emiraten',
  'Vereinigte Staaten': 'den Vereinigten Staaten',
  'Vereinigtes Königreich': 'dem Vereinigten Königreich',
}

/** A country's name as it stands after "in": "der Schweiz". */
export const imLand = (name: string): string => (locale().startsWith('de') && MIT_ARTIKEL[name]) || name
