/** Writes the emoji board's catalogue in every language: `npx tsx scripts/emojis.ts`. */
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { EmojiGruppe } from '../src/media/emoji/emojiGruppen'
import { SPRACHEN } from '../src/texts/sprachen'

interface Emoji {
  emoji: string
  skin_tone_support: boolean
  skin_tone_support_unicode_version?: string
  emoji_version: string
}

const paket = createRequire(__filename)
const json = (datei: string) => JSON.parse(readFileSync(paket.resolve(datei), 'utf8'))

/** Phones in use show later ones as an empty box. */
const NEUSTE = 15

const GRUPPEN: [EmojiGruppe, string[]][] = [
  ['smileys', ['smileys_emotion', 'people_body']],
  ['tiere', ['animals_nature']],
  ['essen', ['food_drink']],
  ['aktivitaeten', ['activities']],
  ['reisen', ['travel_places']],
  ['objekte', ['objects']],
  ['symbole', ['symbols']],
  ['flaggen', ['flags']],
]

const FLAGGE: Record<string, string> = {
  de: 'flagge fahne',
  fr: 'drapeau',
  it: 'bandiera',
  en: 'flag',
  tr: 'bayrak',
  es: 'bandera',
  pt: 'bandeira',
  nl: 'vlag',
  pl: 'flaga',
  hi: 'झंडा',
  ru: 'флаг',
}

/** How Switzerland calls it, and what the data lacks. */
const DAZU: Record<string, string> = {
  '👋': 'hoi salü grüezi',
  '🙏': 'merci',
  '🥂': 'apéro zum wohl',
  '🍫': 'schoggi',
  '🍦': 'glace',
  '🥐': 'gipfeli',
  '🥖': 'zvieri',
  '🚲': 'velo fahrrad',
  '🚴': 'velo',
  '🛴': 'trotti',
  '🛵': 'töff',
  '🏍️': 'töff',
  '🚋': 'tram',
  '📱': 'natel',
  '🏔️': 'berge alpen',
  '⛰️': 'berge alpen',
  '🥾': 'wanderung',
  '🐰': 'ostern',
  '🐣': 'ostern',
  '🥚': 'ostern',
  '🍀': 'viel glück',
  '🤞': 'viel glück',
  '👏': 'bravo',
  '💪': 'hopp',
}

/** Sequences that no language's data names. */
const OHNE_NAMEN: Record<string, string> = {
  '#️⃣': '#',
  '*️⃣': '*',
  '🔟': '10',
  '🏴󠁧󠁢󠁥󠁮󠁧󠁿': 'england',
  '🏴󠁧󠁢󠁳󠁣󠁴󠁿': 'scotland',
  '🏴󠁧󠁢󠁷󠁬󠁳󠁿': 'wales',
}

const alle: { slug: string; emojis: Emoji[] }[] = json('unicode-emoji-json/data-by-group.json')

/** A tone goes behind one person; where there are two, each would need its own. */
const mitTon = ({ emoji, skin_tone_support, skin_tone_support_unicode_version }: Emoji) =>
  skin_tone_support &&
  Number(skin_tone_support_unicode_version) <= NEUSTE &&
  emoji.match(/\p{Emoji_Modifier_Base}/gu)?.length === 1

function woerter(sprache: string, locale: string) {
  const { annotations } = json(`cldr-annotations-full/annotations/${sprache}/annotations.json`).annotations
  const laender = new Intl.DisplayNames(locale, { type: 'region' })

  const eintrag = (emoji: string) => annotations[emoji] ?? annotations[emoji.replaceAll('\ufe0f', '')]
  const flagge = (emoji: string) => {
    const land = [...emoji].map((zeichen) => String.fromCharCode((zeichen.codePointAt(0) ?? 0) - 0x1f1a5))
    return [FLAGGE[sprache] ?? '', laender.of(land.join('')) ?? '']
  }
  const eigene = (emoji: string): string[] => {
    if (/^\p{RI}{2}$/u.test(emoji)) return flagge(emoji)
    if (OHNE_NAMEN[emoji]) return [OHNE_NAMEN[emoji]]
    const wort = eintrag(emoji)
    if (wort) return [...wort.tts, ...wort.default]
    // A sequence without words of its own has those of its kind and the names of its parts.
    const teile = emoji.split('\u200d').flatMap((teil) => eintrag(teil)?.tts ?? [])
    return [...(eintrag(oberbegriff(emoji))?.default ?? []), ...teile]
  }

  return (emoji: string): string => {
    const dazu = (sprache === 'de' && DAZU[emoji]) || ''
    return ohneDoppelte([...eigene(emoji), dazu].flatMap(schreibweisen)).join(' ')
  }
}

function oberbegriff(emoji: string): string {
  if (emoji.includes('💋')) return '💏'
  if (emoji.includes('❤')) return '💑'
  return /[👦👧]/u.test(emoji) ? '👪' : ''
}

/** Switzerland writes "heiss", Germany "heiß". */
function schreibweisen(wort: string): string[] {
  const klein = wort.toLowerCase().replace(/[,:«»„“"]/g, '')
  return klein.includes('ß') ? [klein.replaceAll('ß', 'ss'), klein] : [klein]
}

/** The board looks for a part of the text: a word inside another need not stand by itself. */
const ohneDoppelte = (worte: string[]) =>
  [...new Set(worte)].filter((wort, i, alle) => !alle.some((anderes, j) => i !== j && anderes.includes(wort)))

const ORDNER = 'src/media/emoji/kataloge'
mkdirSync(ORDNER, { recursive: true })
for (const { code, locale } of SPRACHEN) {
  const worte = woerter(code, locale)
  const gruppen = GRUPPEN.map(([id, slugs]) => {
    const emojis = alle.filter(({ slug }) => slugs.includes(slug)).flatMap((gruppe) => gruppe.emojis)
    const zeilen = emojis
      .filter((emoji) => Number(emoji.emoji_version) <= NEUSTE)
      .map((emoji) => `${emoji.emoji}${mitTon(emoji) ? '+' : ''} ${worte(emoji.emoji)}`)
    return [id, zeilen]
  })
  writeFileSync(`${ORDNER}/${code}.json`, `${JSON.stringify(Object.fromEntries(gruppen), null, 2)}\n`)
}
// The words are Unicode's, whose licence goes with them.
copyFileSync(paket.resolve('cldr-annotations-full/LICENSE'), `${ORDNER}/LICENSE`)
