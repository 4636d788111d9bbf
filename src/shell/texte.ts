import { seitenspracheSetzen } from '@/platform/seitensprache'
import { einsetzen, type Werte } from '@/texts/einsetzen'
import { PAKETE, paketLaden, type Texte } from '@/texts/pakete'
import { istSprache, LOCALE, type Sprache } from '@/texts/sprachen'
import { eintrag } from './eintrag'
import { NAMEN } from './namen'

/** The language of this moment: a live value, changed only by `spracheSetzen`. */
export let sprache: Sprache = startSprache()

export const locale = (): string => LOCALE[sprache]

/** Any other code leaves the language as it is. Resolves once its texts are there. */
export async function spracheSetzen(code: unknown): Promise<void> {
  if (!istSprache(code)) return
  sprache = code
  seitenspracheSetzen(code)
  await paketLaden(code)
}

/** The text of a key in the current language, else the German text of the call site. */
export function t(schluessel: string, vorgabe: string, werte?: Werte): string {
  let ort: string | Texte | undefined = PAKETE[sprache]
  for (const name of schluessel.split('.')) {
    ort = typeof ort === 'object' ? eintrag(ort, name) : undefined
  }
  const text = typeof ort === 'string' ? ort : vorgabe
  return werte ? einsetzen(text, werte) : text
}

/** Display texts of option keys as the back end sends them; refilled in place. */
export const TEXTE: Record<string, string> = {}

export function texteSetzen(texte?: Record<string, string>): void {
  for (const schluessel of Object.keys(TEXTE)) delete TEXTE[schluessel]
  Object.assign(TEXTE, texte)
}

/** The label of an option key; a member's own option shows the member's words. */
export function name(option: string): string {
  const vorgabe = eintrag(NAMEN, option) || eintrag(TEXTE, option) || option.replace('eigene:', '')
  return t(`k.${option}`, vorgabe)
}

export function startSprache(geraet = geraeteLocale()): Sprache {
  const code = geraet.slice(0, 2).toLowerCase()
  return istSprache(code) ? code : 'de'
}

function geraeteLocale(): string {
  try {
    return new Intl.DateTimeFormat().resolvedOptions().locale || 'de'
  } catch {
    return 'de'
  }
}
