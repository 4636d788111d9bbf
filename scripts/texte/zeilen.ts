import type { Texte } from '../../src/texts/pakete'

/** The texts of a package by their dotted keys. */
export function zeilen(paket: Texte, vor = ''): Map<string, string> {
  return new Map(
    Object.entries(paket).flatMap(([name, inhalt]): [string, string][] =>
      typeof inhalt === 'string' ? [[vor + name, inhalt]] : [...zeilen(inhalt, `${vor}${name}.`)],
    ),
  )
}
