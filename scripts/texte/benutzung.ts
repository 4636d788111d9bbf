import type { Aufruf, Fundstellen } from './aufrufe'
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

/** The rows that no code reads, by namespace. */
export function ungelesen(schluessel: Iterable<string>, liest: Fundstellen['liest']): Map<string, string[]> {
  const gruppen = new Map<string, string[]>()
  for (const einer of schluessel) {
    if (liest(einer)) continue
    const bereich = einer.slice(0, einer.indexOf('.'))
    gruppen.set(bereich, [...(gruppen.get(bereich) ?? []), einer])
  }
  return gruppen
}
