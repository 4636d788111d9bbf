import type { Abstimmung, Antwortoption } from './typen'

type Lage = { art: 'geburt' } | { art: 'waehlen' } | { art: 'gewaehlt'; option: Antwortoption }

/** What the contest has for this member at the moment, if anything. */
export function lage({ eingerichtet, angemeldet, phase, optionen, meine, texte }: Abstimmung): Lage | null {
  if (!eingerichtet || !angemeldet || !meine || !optionen || !texte) return null
  if (meine.geburt_noetig && texte.geburt) return { art: 'geburt' }
  if (meine.darf_schaetzen) return { art: 'waehlen' }
  const option = optionen.find(({ wahl }) => wahl === meine.wahl)
  return option && ['schaetzen', 'schluss'].includes(phase) ? { art: 'gewaehlt', option } : null
}
