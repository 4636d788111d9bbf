import type { Aufruf, Fundstellen } from './aufrufe'
import { platzhalter } from './textFehler'

/** What a call of `t` gets wrong about the German row that it names. */
export function aufrufFehler({ schluessel, vorgabe, werte }: Aufruf, deutsch: Map<string, string>): string[] {
  const text = deutsch.get(schluessel)
  if (text === undefined) return ['steht nicht im deutschen Paket']
  const fehler: string[] = []
  if (vorgabe !== undefined && vorgabe !== text) fehler.push(`heisst im deutschen Paket «${text}»`)
  const offen = werte ? platzhalter(text).filter((name) => !werte.includes(name)) : []
  return offen.length ? [...fehler, `braucht noch Werte für ${offen.join(', ')}`] : fehler
}

/**
 * German rows that no code reads. `erwartet` names the beginnings of those whose screens are still to come;
 * an entry must go, or name less, as soon as the code reads one of its rows.
 */
export function benutzungsFehler(
  deutsch: Map<string, string>,
  liest: Fundstellen['liest'],
  erwartet: readonly string[],
): string[] {
  const schluessel = [...deutsch.keys()]
  const unbenutzt = schluessel.filter(
    (einer) => !liest(einer) && !erwartet.some((anfang) => einer.startsWith(anfang)),
  )
  const ueberholt = erwartet.filter((anfang) => {
    const seine = schluessel.filter((einer) => einer.startsWith(anfang))
    return !seine.length || seine.some(liest)
  })
  return [
    ...unbenutzt.map((einer) => `${einer}: liest niemand`),
    ...ueberholt.map((anfang) => `${anfang}: wird nun gelesen oder ist leer, gehört aus der Liste ERWARTET`),
  ]
}
