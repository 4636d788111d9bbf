import { de } from './de'
import type { Sprache } from './sprachen'

/** A language package: texts by key, at most namespace, group and key deep. */
export interface Texte {
  readonly [schluessel: string]: string | Texte
}

/** German is always there; the others join when their language is chosen. */
export const PAKETE: Partial<Record<Sprache, Texte>> = { de }

const LADER: Partial<Record<Sprache, () => Promise<Texte>>> = {
  fr: () => import('./fr').then((paket) => paket.fr),
  it: () => import('./it').then((paket) => paket.it),
  en: () => import('./en').then((paket) => paket.en),
  tr: () => import('./tr').then((paket) => paket.tr),
  es: () => import('./es').then((paket) => paket.es),
  pt: () => import('./pt').then((paket) => paket.pt),
  nl: () => import('./nl').then((paket) => paket.nl),
  pl: () => import('./pl').then((paket) => paket.pl),
  hi: () => import('./hi').then((paket) => paket.hi),
  ru: () => import('./ru').then((paket) => paket.ru),
}

/** Never fails: without its package a language shows the German texts of the call sites. */
export async function paketLaden(code: Sprache): Promise<void> {
  if (PAKETE[code]) return
  const paket = await LADER[code]?.().catch(() => undefined)
  if (paket) PAKETE[code] = paket
}
