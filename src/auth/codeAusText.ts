export const CODE_ZIFFERN = 6

/** What a code field keeps of what was typed or pasted into it. */
export const nurZiffern = (eingabe: string): string => eingabe.replace(/\D/g, '').slice(0, CODE_ZIFFERN)

/** The code in a text of any kind, such as a whole sentence of the e-mail that brought it. */
export function codeAusText(wert: unknown): string {
  const text = String(wert ?? '')
  return nurZiffern(text.match(/\b\d{3}[\s-]?\d{3}\b/)?.[0] ?? text)
}
