/**
 * Keeps the supported languages in one table from which the code type, the code list and the
 * locale map are derived, so a new row reaches all three. "as const" keeps the codes as literals;
 * without it Sprache would widen to string.
 */
export const SPRACHEN = [
  { code: 'de', name: 'Deutsch', flagge: '🇩🇪', locale: 'de-CH' },
  { code: 'fr', name: 'Français', flagge: '🇫🇷', locale: 'fr-CH' },
  { code: 'it', name: 'Italiano', flagge: '🇮🇹', locale: 'it-CH' },
  { code: 'en', name: 'English', flagge: '🇬🇧', locale: 'en-GB' },
  { code: 'tr', name: 'Türkçe', flagge: '🇹🇷', locale: 'tr-TR' },
  { code: 'es', name: 'Español', flagge: '🇪🇸', locale: 'es-ES' },
  { code: 'pt', name: 'Português', flagge: '🇵🇹', locale: 'pt-PT' },
  { code: 'nl', name: 'Nederlands', flagge: '🇳🇱', locale: 'nl-NL' },
  { code: 'pl', name: 'Polski', flagge: '🇵🇱', locale: 'pl-PL' },
  { code: 'hi', name: 'हिन्दी', flagge: '🇮🇳', locale: 'hi-IN' },
  { code: 'ru', name: 'Русский', flagge: '🇷🇺', locale: 'ru-RU' },
] as const

/**
 * Resolves to the union 'de' | 'fr' | … | 'ru'.
 */
export type Sprache = (typeof SPRACHEN)[number]['code']

/**
 * Follows the row order of the table.
 */
export const CODES: readonly Sprache[] = SPRACHEN.map((zeile) => zeile.code)

/**
 * Object.fromEntries loses the exact keys, hence the cast; LOCALE.de gives 'de-CH'.
 */
export const LOCALE = Object.fromEntries(SPRACHEN.map((zeile) => [zeile.code, zeile.locale])) as Record<
  Sprache,
  string
>

/**
 * Accepts unknown input: 'ru' passes, while 'RU', 'ru-RU', null and undefined fail. The inner cast
 * merely satisfies the parameter type of includes.
 */
export const istSprache = (code: unknown): code is Sprache => CODES.includes(code as Sprache)
