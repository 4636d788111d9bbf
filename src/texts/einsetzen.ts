export type Werte = Readonly<Record<string, string | number>>

/** One pass: a value that itself looks like a placeholder stays as the member wrote it. */
export const einsetzen = (text: string, werte: Werte, locale?: string): string =>
  text.replace(/\{(\w+)\}/g, (platz, name) =>
    Object.hasOwn(werte, name) ? geschrieben(werte[name], locale) : platz,
  )

/** "2.4", or "2,4" where a language parts decimals so. */
const geschrieben = (wert: Werte[string] | undefined, locale?: string): string =>
  typeof wert === 'number' && !Number.isInteger(wert) ? wert.toLocaleString(locale) : String(wert)
