import { useSyncExternalStore } from 'react'
import { geraetesprache } from '@/platform/sprache/geraetesprache'
import { seitenspracheSetzen } from '@/platform/sprache/seitensprache'
import { einsetzen, type Werte } from '@/texts/einsetzen'
import { PAKETE, paketLaden, type Texte } from '@/texts/pakete'
import { istSprache, LOCALE, type Sprache } from '@/texts/sprachen'
import { hoererkreis } from './daten/hoererkreis'
import { eintrag } from './eintrag'

/** The language of this moment: a live value, changed only by `spracheSetzen`. */
export let sprache: Sprache = startSprache()

export const locale = (): string => LOCALE[sprache]

let gewuenscht = sprache
const { hoeren, melden } = hoererkreis()

/** The language chosen last, whose texts may still be on their way. */
export const sprachwunsch = (): Sprache => gewuenscht

/** The language of this moment, for what is drawn anew with it. */
export const useSprache = (): Sprache => useSyncExternalStore(hoeren, () => sprache)

/**
 * Takes effect, and resolves, once the texts are there; of two quick choices the later one counts. Any other code
 * leaves the language as it is, and so does a package that can't be loaded.
 */
export async function spracheSetzen(code: unknown): Promise<void> {
  if (!istSprache(code)) return
  gewuenscht = code
  await paketLaden(code)
  if (gewuenscht !== code) return
  if (!PAKETE[code]) {
    gewuenscht = sprache
    return
  }
  sprache = code
  seitenspracheSetzen(code)
  melden()
}

/** The text of a key in the current language, else the German text of the call site. */
export function t(schluessel: string, vorgabe: string, werte?: Werte): string {
  let ort: string | Texte | undefined = PAKETE[sprache]
  for (const name of schluessel.split('.')) {
    ort = typeof ort === 'object' ? eintrag(ort, name) : undefined
  }
  const text = typeof ort === 'string' ? ort : vorgabe
  return werte ? einsetzen(text, werte, locale()) : text
}

/** "Ort: Bern". French sets the colon apart. */
export const angabe = (was: string, wert: string): string => t('g.angabe', '{was}: {wert}', { was, wert })

/** Display texts of option keys as the back end sends them; refilled in place. */
export const TEXTE: Record<string, string> = {}

/** A late reply in a language that is no longer the member's changes nothing. */
export function texteSetzen(texte?: Record<string, string>, fuer = sprache): void {
  if (fuer !== sprache) return
  for (const schluessel of Object.keys(TEXTE)) delete TEXTE[schluessel]
  Object.assign(TEXTE, texte)
}

export function startSprache(geraet = geraetesprache()): Sprache {
  const code = geraet.slice(0, 2).toLowerCase()
  return istSprache(code) ? code : 'de'
}
