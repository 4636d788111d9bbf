import { publikumName } from '@/shell/schreibweise/publikumName'
import type { Beitrag } from '../typen'

const ANDERE = ['freunde', 'enge_freunde', 'matches', 'interessen', 'gruppe', 'erlebnis']

/** Whom a post is for, in words; a back end may say it in short alone. */
export function fuerWen({ sichtbarkeit, gruppe, sicht_art = '', raum = '' }: Beitrag): string {
  if (sichtbarkeit) return publikumName(sichtbarkeit, gruppe)
  if (sicht_art === 'raum') return publikumName(`raum:${raum}`)
  return publikumName(ANDERE.includes(sicht_art) ? sicht_art : 'meine_raeume')
}
