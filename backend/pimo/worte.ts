const UMLAUTE: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss' }

/** Without what differs between two ways of writing the same. */
export const gleich = (text: string): string =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ')
    .trim()

/** As the German patterns expect it: only between plain letters does `\b` find a word's edge. */
export const einfach = (text: string): string =>
  gleich(text).replace(/[äöüß]/g, (laut) => UMLAUTE[laut] ?? laut)
