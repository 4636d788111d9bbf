import type { Sprache } from '@/texts/sprachen'
import type { EmojiGruppe } from './emojiGruppen'

/** `ton`: skin tones apply to it. */
export type Emoji = readonly [emoji: string, woerter: string, ton: boolean]

export type EmojiKatalog = ReadonlyMap<string, readonly Emoji[]>

/** Big, and needed by nobody who only reads: each language comes when its board first opens. */
const LADER: Record<Sprache, () => Promise<{ emojis: Record<EmojiGruppe, string> }>> = {
  de: () => import('./emojis/de'),
  fr: () => import('./emojis/fr'),
  it: () => import('./emojis/it'),
  en: () => import('./emojis/en'),
  tr: () => import('./emojis/tr'),
  es: () => import('./emojis/es'),
  pt: () => import('./emojis/pt'),
  nl: () => import('./emojis/nl'),
  pl: () => import('./emojis/pl'),
  hi: () => import('./emojis/hi'),
  ru: () => import('./emojis/ru'),
}

/** The emojis with the words by which the board finds them. */
export const emojiKatalog = (sprache: Sprache) => ({
  queryKey: ['emojis', sprache],
  queryFn: async () => katalogAus((await LADER[sprache]()).emojis),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
})

export const katalogAus = (emojis: Record<EmojiGruppe, string>): EmojiKatalog =>
  new Map(Object.entries(emojis).map(([gruppe, text]) => [gruppe, text.split('\n').map(zeile)]))

/** "👋+ winkende hand": the emoji, a plus where tones apply, its words. */
function zeile(text: string): Emoji {
  const ende = text.indexOf(' ')
  const ton = text[ende - 1] === '+'
  return [text.slice(0, ton ? ende - 1 : ende), text.slice(ende + 1), ton]
}
