export type Werte = Readonly<Record<string, string | number>>

/** One pass: a value that itself looks like a placeholder stays as the member wrote it. */
export const einsetzen = (text: string, werte: Werte): string =>
  text.replace(/\{(\w+)\}/g, (platz, name) => (Object.hasOwn(werte, name) ? String(werte[name]) : platz))
