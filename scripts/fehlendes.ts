/**
 * What the oldest phones and browsers that we support lack, by whatever bears it: phones `toSorted`, Safari 16.4,
 * Chrome 110 or Firefox 115 the rest. `src` does without, and as the roads run without it too, so do the packages.
 */
export const FEHLENDES: Record<string, string[]> = {
  'Array.prototype': ['toSorted'],
  'Iterator.prototype': [
    ...['drop', 'every', 'filter', 'find', 'flatMap', 'forEach', 'map', 'reduce', 'some', 'take', 'toArray'],
  ],
  'Set.prototype': [
    ...['difference', 'intersection', 'symmetricDifference', 'union'],
    ...['isDisjointFrom', 'isSubsetOf', 'isSupersetOf'],
  ],
  'String.prototype': ['isWellFormed', 'toWellFormed'],
  Array: ['fromAsync'],
  Map: ['groupBy'],
  Object: ['groupBy'],
  Promise: ['try', 'withResolvers'],
  RegExp: ['escape'],
  Intl: ['DurationFormat', 'Segmenter'],
  AbortSignal: ['any'],
  URL: ['canParse', 'parse'],
}

/** What phones' engine lacks while every browser has it, and packages need it there: `src` does without it too. */
export const FEHLT_HANDYS: typeof FEHLENDES = {
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'supportedValuesOf'],
}

/** Runs in a page, before anything of its own. */
export function wegnehmen(fehlendes: typeof FEHLENDES): void {
  for (const [wo, namen] of Object.entries(fehlendes)) {
    // biome-ignore lint/suspicious/noExplicitAny: Each bears something else.
    const traeger = wo.split('.').reduce((ort, name) => ort?.[name], globalThis as any)
    for (const name of namen) delete traeger?.[name]
  }
}
