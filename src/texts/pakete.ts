import { NACH_UND_NACH } from '@/platform/app/nachladen'
import type { Sprache } from './sprachen'

/** A language package: texts by key, at most namespace, group and key deep. */
export interface Texte {
  readonly [schluessel: string]: string | Texte
}

/** Each joins when its language is chosen; the German one holds only what no call says by itself. */
export const PAKETE: Partial<Record<Sprache, Texte>> = {}

type Lader = Record<Sprache, () => Promise<{ default: Texte }>>

/** What the first screens say. */
const START: Lader = {
  de: () => import('@/texts/gemacht/start/de.json'),
  fr: () => import('@/texts/gemacht/start/fr.json'),
  it: () => import('@/texts/gemacht/start/it.json'),
  en: () => import('@/texts/gemacht/start/en.json'),
  tr: () => import('@/texts/gemacht/start/tr.json'),
  es: () => import('@/texts/gemacht/start/es.json'),
  pt: () => import('@/texts/gemacht/start/pt.json'),
  nl: () => import('@/texts/gemacht/start/nl.json'),
  pl: () => import('@/texts/gemacht/start/pl.json'),
  hi: () => import('@/texts/gemacht/start/hi.json'),
  ru: () => import('@/texts/gemacht/start/ru.json'),
}

const REST: Lader = {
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

const verlangt = new Set<Sprache>()
const geladen = new Set<Lader[Sprache]>()
let nurStart = NACH_UND_NACH

/** Never fails: without its package a language shows the German texts of the call sites. */
export async function paketLaden(code: Sprache): Promise<void> {
  verlangt.add(code)
  const lader = nurStart ? [START[code]] : [START[code], REST[code]]
  const fehlende = lader.filter((laden) => !geladen.has(laden))
  // A language comes as a whole or not at all.
  const neue = await Promise.all(fehlende.map((laden) => laden())).catch(() => [])
  for (const { default: paket } of neue) PAKETE[code] = vereint(PAKETE[code], paket)
  if (neue.length) for (const laden of fehlende) geladen.add(laden)
}

/** What any other screen than the first says; from now on each language brings it along. */
export const alleTexte = {
  async laden(): Promise<void> {
    nurStart = false
    await Promise.all([...verlangt].map(paketLaden))
  },
  da: (): boolean => [...verlangt].every((code) => geladen.has(REST[code])),
}

function vereint(bisher: Texte = {}, dazu: Texte): Texte {
  const alle = { ...bisher }
  for (const [name, neu] of Object.entries(dazu)) {
    const alt = alle[name]
    alle[name] = typeof alt === 'object' && typeof neu === 'object' ? vereint(alt, neu) : neu
  }
  return alle
}
