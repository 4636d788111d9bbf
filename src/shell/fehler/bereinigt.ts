/** What could be a member's words, or open something of theirs: quotes, addresses, long keys, codes and numbers. */
const FREMDES: [RegExp, string][] = [
  [/[«"“„]([^«»"“”\n]{3,})[»"”]/g, '«…»'],
  [/(['`])(?:(?!\1)[^\n]){30,}\1/g, '«…»'],
  [/[\w.+-]+@[\w-]+\.[\w.-]+/g, '@…'],
  [/\?[^\s):]*/g, '?…'],
  [/\b(?=[\w-]*\d)(?=[\w-]*[A-Za-z])[\w-]{16,}\b(?!\.js\b)/g, '…'],
  [/(?<![:.\d])\+?\d[\d ]{2,}\d(?!\S*:\d)/g, '#'],
]

/** A report of a failure without anything that is the member's alone. */
export const bereinigt = (text: string): string =>
  FREMDES.reduce((bisher, [was, statt]) => bisher.replace(was, statt), text)
