export const platzhalter = (text: string): string[] => text.match(/(?<=\{)\w+(?=\})/g) ?? []

/** Numbers without the separators of their thousands, which each language writes its own way. */
/** "18 Uhr" is "18:00" elsewhere. */
const zahlen = (text: string) =>
  text
    .replace(/(?<=\d):00/g, '')
    .replace(/(?<=\d)['’.,\s](?=\d{3}(?!\d))/g, '')
    .match(/\d+/g) ?? []

const zeichen = (text: string) => text.match(/\p{Extended_Pictographic}|[←→↑↓＋✓×·|\n]/gu) ?? []

const raender = (text: string) => [/^\s*/.exec(text)?.[0], /\s*$/.exec(text)?.[0]]

const sortiert = (teile: string[]) => [...teile].sort().join(' ')

/** What is wrong with a German text by itself. */
export function deutschFehler(text: string): string[] {
  if (!text.trim()) return ['ist leer']
  return text.includes('ß') ? ['schreibt ß statt ss'] : []
}

/** What a translation must take over from the German text and doesn't. */
export function uebersetzungFehler(deutsch: string, text: string): string[] {
  if (!text.trim()) return ['ist leer']
  const fehler: string[] = []
  if (sortiert(platzhalter(deutsch)) !== sortiert(platzhalter(text))) fehler.push('hat andere Platzhalter')
  if (sortiert(zahlen(deutsch)) !== sortiert(zahlen(text))) fehler.push('nennt andere Zahlen')
  if (sortiert(zeichen(deutsch)) !== sortiert(zeichen(text))) fehler.push('hat andere Zeichen')
  if (raender(deutsch).join('|') !== raender(text).join('|')) fehler.push('hat andere Leerzeichen am Rand')
  return fehler
}
