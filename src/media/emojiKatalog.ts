import type { Sprache } from '@/texts/sprachen'
import type { EmojiGruppe } from './emojiGruppen'

/** `ton`: skin tones apply to it. */
export type Emoji = readonly [emoji: string, woerter: string, ton: boolean]

export type EmojiKatalog = ReadonlyMap<string, readonly Emoji[]>

/** Big, and needed by nobody who only reads: each language comes when its board first opens. */
const LADER: Record<Sprache, () => Promise<{ default: Record<EmojiGruppe, string[]> }>> = {
  de: () => import('./emojis/de.json'),
  fr: () => import('./emojis/fr.json'),
  it: () => import('./emojis/it.json'),
  en: () => import('./emojis/en.json'),
  tr: () => import('./emojis/tr.json'),
  es: () => import('./emojis/es.json'),
  pt: () => import('./emojis/pt.json'),
  nl: () => import('./emojis/nl.json'),
  pl: () => import('./emojis/pl.json'),
  hi: () => import('./emojis/hi.json'),
  ru: () => import('./emojis/ru.json'),
}

/** The emojis with the words by which the board finds them. */
export const emojiKatalog = (sprache: Sprache) => ({
  queryKey: ['emojis', sprache],
  queryFn: async () => katalogAus((await LADER[sprache]()).default),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
})

export const katalogAus = (emojis: Record<EmojiGruppe, string[]>): EmojiKatalog =>
  new Map(Object.entries(emojis).map(([gruppe, zeilen]) => [gruppe, zeilen.map(zeile)]))

/** "👋+ winkende hand": the emoji, a plus where tones apply, its words. */
function zeile(text: string): Emoji {
  const ende = text.indexOf(' ')
  const ton = text[ende - 1] === '+'
  return [text.slice(0, ton ? ende - 1 : ende), text.slice(ende + 1), ton]
}
