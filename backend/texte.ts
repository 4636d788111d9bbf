import { AsyncLocalStorage } from 'node:async_hooks'
import gemacht from '@/texts/gemacht/backend.json'
import { einsetzen, type Werte } from '../src/texts/einsetzen'
import { istSprache, type Sprache } from '../src/texts/sprachen'

const pakete: Record<Sprache, Readonly<Record<string, string>>> = gemacht

declare const uebersetzt: unique symbol

/** A sentence that `t` has made: where this type is asked for, the compiler refuses one in German alone. */
export type Uebersetzt = string & { readonly [uebersetzt]: true }

const speicher = new AsyncLocalStorage<Sprache>()

/** The language of whoever reads what is written now. */
export const sprache = (): Sprache => speicher.getStore() ?? 'de'

/**
 * Every `t` within speaks this language. A call speaks its member's by itself; this is for what someone else reads.
 */
export const inSprache = <T>(code: unknown, tun: () => T): T =>
  speicher.run(istSprache(code) ? code : 'de', tun)

/** The text of a key in the language of whoever reads it, else the German text of the call site. */
export function t(schluessel: string, vorgabe: string, werte: Werte = {}): Uebersetzt {
  const text = pakete[sprache()][schluessel] ?? vorgabe
  return einsetzen(text, werte) as Uebersetzt
}
