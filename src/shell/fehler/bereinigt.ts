/**
 * What could be a member's words, or open something of theirs: quotes, addresses, long keys, codes and numbers. Each is
 * looked for only where it can begin, or a long text would take minutes.
 */
const FREMDES: [RegExp, string][] = [
  [/[«"“„]([^«»"“”„\n]{3,})[»"”]/g, '«…»'],
  [/(['`])(?:(?!\1)[^\n]){30,}\1/g, '«…»'],
  [/(?<![\w.+-])[\w.+-]+@[\w-]+\.[\w.-]+/g, '@…'],
  [/\?[^\s):]*/g, '?…'],
  [/(?<![\w-])(?=[\w-]*\d)(?=[\w-]*[A-Za-z])[\w-]{16,}\b(?!\.js\b)/g, '…'],
  [/(?<![:.\d])\+?\d[\d ]{2,}\d(?!\S*:\d)/g, '#'],
]

/** Half a quote or half an address, which a cut has left at the end, is not recognised. */
const HALBES = /(["“„'`]|«(?!…»)).*$|\s\S*$/

/** Cleaning shortens: so much more is read than is kept. */
const SPIELRAUM = 2000

/** A report of a failure without anything that is the member's alone, and no longer than this. */
export function bereinigt(text: string, hoechstens: number): string {
  const anfang = text.slice(0, hoechstens + SPIELRAUM)
  const sauber = FREMDES.reduce((bisher, [was, statt]) => bisher.replace(was, statt), anfang)
  return (anfang === text ? sauber : sauber.replace(HALBES, '')).slice(0, hoechstens)
}
