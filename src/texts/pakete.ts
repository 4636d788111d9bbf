import type { Sprache } from './sprachen'

/** A language package: texts by key, at most namespace, group and key deep. */
export interface Texte {
  readonly [schluessel: string]: string | Texte
}

/** Each joins when its language is chosen; the German one holds only what no call says by itself. */
export const PAKETE: Partial<Record<Sprache, Texte>> = {}

const LADER: Record<Sprache, () => Promise<{ default: Texte }>> = {
  de: () => import('@/texts/gemacht/de.json'),
  fr: () => import('@/texts/gemacht/fr.json'),
  it: () => import('@/texts/gemacht/it.json'),
  en: () => import('@/texts/gemacht/en.json'),
  tr: () => import('@/texts/gemacht/tr.json'),
  es: () => import('@/texts/gemacht/es.json'),
  pt: () => import('@/texts/gemacht/pt.json'),
  nl: () => import('@/texts/gemacht/nl.json'),
  pl: () => import('@/texts/gemacht/pl.json'),
  hi: () => import('@/texts/gemacht/hi.json'),
  ru: () => import('@/texts/gemacht/ru.json'),
}

/** Never fails: without its package a language shows the German texts of the call sites. */
export async function paketLaden(code: Sprache): Promise<void> {
  if (PAKETE[code]) return
  const paket = await LADER[code]().catch(() => undefined)
  if (paket) PAKETE[code] = paket.default
}
