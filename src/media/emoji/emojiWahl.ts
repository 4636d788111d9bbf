import type { Stimmung } from './emojiGruppen'
import type { Emoji, EmojiKatalog } from './emojiKatalog'

export const HAUTTOENE = ['', '\u{1F3FB}', '\u{1F3FC}', '\u{1F3FD}', '\u{1F3FE}', '\u{1F3FF}'] as const

/** The emoji in a skin tone: behind the person, whatever a sequence goes on with. */
export function mitTon(emoji: string, ton = ''): string {
  const [person = '', ...rest] = emoji
  return ton ? person + ton + rest.join('').replace(/^\uFE0F/, '') : emoji
}

interface Ansicht {
  katalog: EmojiKatalog
  zuletzt: readonly string[]
  gruppe: string
  stimmung?: Stimmung
  suche: string
}

/** What the board's grid shows: the search comes before the mood, the mood before the group. */
export function gezeigt({ katalog, zuletzt, gruppe, stimmung, suche }: Ansicht): readonly Emoji[] {
  const gesucht = suche.trim().toLowerCase()
  if (gesucht) {
    return [...katalog.values()].flat().filter(([, woerter]) => woerter.includes(gesucht))
  }
  if (stimmung) return stimmung.emojis.split(' ').map(ohneTon)
  return gruppe === 'zuletzt' ? zuletzt.map(ohneTon) : (katalog.get(gruppe) ?? [])
}

const ohneTon = (emoji: string): Emoji => [emoji, '', false]

export const JE_REIHE = 8

/** The grid's rows: a list builds only those in view. */
export const reihen = (emojis: readonly Emoji[]): Emoji[][] =>
  Array.from({ length: Math.ceil(emojis.length / JE_REIHE) }, (_, reihe) =>
    emojis.slice(reihe * JE_REIHE, (reihe + 1) * JE_REIHE),
  )
