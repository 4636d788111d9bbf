import type { Sprache } from '@/texts/sprachen'
import type { EmojiGruppe } from './emojiGruppen'

/** `ton`: skin tones apply to it. */
export type Emoji = readonly [emoji: string, woerter: string, ton: boolean]

export type EmojiKatalog = ReadonlyMap<string, readonly Emoji[]>

/** Big, and needed by nobody who only reads: each language comes when its board first opens. */
const LADER: Record<Sprache, () => Promise<{ default: Record<EmojiGruppe, string[]> }>> = {
  de: () => import('./kataloge/de.json'),
  fr: () => import('./kataloge/fr.json'),
  it: () => import('./kataloge/it.json'),
  en: () => import('./kataloge/en.json'),
  tr: () => import('./kataloge/tr.json'),
  es: () => import('./kataloge/es.json'),
  pt: () => import('./kataloge/pt.json'),
  nl: () => import('./kataloge/nl.json'),
  pl: () => import('./kataloge/pl.json'),
  hi: () => import('./kataloge/hi.json'),
  ru: () => import('./kataloge/ru.json'),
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
