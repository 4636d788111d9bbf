import type { Themenantwort, Themenfrage, Themenraum } from '../../typen'

/** What the member has chosen or typed by now, by question. */
export type Entwurf = Record<string, Pick<Themenantwort, 'w' | 't'>>

/** One option at most, or as many as they like, in the order of the taps. A second tap takes it back. */
export function gewaehlt(
  { art }: Themenfrage,
  bisher: Themenantwort['w'],
  option: string,
): Themenantwort['w'] {
  const da = [bisher ?? []].flat()
  const andere = da.filter((eine) => eine !== option)
  if (art === 'mehrfach') return andere.length < da.length ? andere : [...da, option]
  return bisher === option ? undefined : option
}

/** Every question of the room with its answer; null takes back what was told before. */
export function zuSpeichern(
  { fragen = [], tiefer = [] }: Pick<Themenraum, 'fragen' | 'tiefer'>,
  entwurf: Entwurf,
  zeigen: boolean,
): Record<string, Themenantwort | null> {
  const s = zeigen ? 'profil' : 'matching'
  return Object.fromEntries(
    [...fragen, ...tiefer].map(({ id, art }) => {
      const { w, t = '' } = entwurf[id] ?? {}
      const worte = t.trim()
      if (art === 'text') return [id, worte ? { t: worte, s } : null]
      return [id, w?.length ? { w, s } : null]
    }),
  )
}
