import type { Aufruf } from './aufrufe'
import { platzhalter } from './textFehler'

/** What a call of `t` gets wrong about the text that it names. */
export function aufrufFehler({ schluessel, vorgabe, werte }: Aufruf, deutsch: Map<string, string>): string[] {
  const text = deutsch.get(schluessel)
  if (text === undefined) return ['hat keinen deutschen Text']
  const fehler: string[] = []
  if (vorgabe && vorgabe !== text) fehler.push(`heisst anderswo «${text}»`)
  const offen = werte ? platzhalter(text).filter((name) => !werte.includes(name)) : []
  return offen.length ? [...fehler, `braucht noch Werte für ${offen.join(', ')}`] : fehler
}
