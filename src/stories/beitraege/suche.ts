import { falten } from '@/shell/schreibweise/falten'
import { datumText, geschrieben, tag } from '@/shell/schreibweise/zeit'
import type { Beitrag } from '../typen'

/** "05.03.2026" */
export const kurzdatum = (zeit?: string): string => datumText(tag(zeit))

/** All by which a post is found: its day, in figures and words, its place and its event. */
export function suchtext({ created_at, ort, event }: Beitrag): string {
  const tagInWorten = (['weekday', 'month'] as const).map((was) => geschrieben(created_at, { [was]: 'long' }))
  const worte = [kurzdatum(created_at), ...tagInWorten, tag(created_at).slice(0, 4), ort, event?.titel]
  return falten(worte.filter(Boolean).join(' '))
}

/** Which texts hold every word of the search. */
export function trifft(text: string, suche: string): boolean {
  return falten(suche)
    .split(/\s+/)
    .every((wort) => text.includes(wort))
}
