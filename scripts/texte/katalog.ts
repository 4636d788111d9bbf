import { readdirSync, readFileSync } from 'node:fs'
import { NAMEN } from '../../src/shell/namen'
import { BEFINDEN_VORGABE } from '../../src/texts/kennungen/befinden'
import type { Sprache } from '../../src/texts/sprachen'
import { type Fundstellen, fundstellen } from './aufrufe'
import { fingerabdruck, tabellenLesen, type Zeile, type Zeilen } from './tabellen'
import { uebersetzungFehler } from './textFehler'
import { istUnverzichtbar } from './unverzichtbar'

/** All texts, as the code and the tables hold them at this moment. */
export interface Katalog {
  /** The German text of each key. */
  deutsch: Map<string, string>
  zeilen: Zeilen
  app: Fundstellen
  backend: Fundstellen
}

export function katalogLesen(): Katalog {
  return katalog(
    tabellenLesen(),
    fundstellen(quellen('src')),
    fundstellen(quellen('backend'), true),
    KONSTANTEN,
  )
}

export function katalog(
  zeilen: Zeilen,
  app: Fundstellen,
  backend: Fundstellen,
  konstanten: [string, string][] = [],
): Katalog {
  const deutsch = new Map(konstanten)
  // What stands nearer to the member's screen comes first.
  for (const { schluessel, vorgabe } of [...app.aufrufe, ...backend.aufrufe]) {
    if (vorgabe && !deutsch.has(schluessel)) deutsch.set(schluessel, vorgabe)
  }
  for (const [schluessel, { de }] of zeilen) if (de && !deutsch.has(schluessel)) deutsch.set(schluessel, de)
  return { deutsch, zeilen, app, backend }
}

/** German texts that the code holds by id. */
const KONSTANTEN: [string, string][] = [
  ...Object.entries(NAMEN)
    // Members read another word for it than the one built in.
    .filter(([option]) => option !== 'partnerwuensche')
    .map(([option, text]): [string, string] => [`k.${option}`, text]),
  ...Object.entries(BEFINDEN_VORGABE).map(([vorlage, text]): [string, string] => [`bf.v_${vorlage}`, text]),
]

function quellen(ordner: string) {
  return readdirSync(ordner, { recursive: true, encoding: 'utf8' })
    .filter((pfad) => /\.tsx?$/.test(pfad) && !/^texts\b|\.test\.tsx?$/.test(pfad))
    .map((pfad) => ({ pfad: `${ordner}/${pfad}`, quelle: readFileSync(`${ordner}/${pfad}`, 'utf8') }))
}

/** Made from an earlier German text. */
export const istAlt = (zeile: Zeile, deutsch: string, code: Sprache): boolean =>
  zeile.von !== fingerabdruck(deutsch) || (zeile.veraltet ?? '').split(' ').includes(code)

/**
 * What a member reads in a language. An earlier translation serves on while its names, numbers and signs are still
 * right, except for what members agree to: there, as where there is none, German stands in.
 */
export function gezeigt({ deutsch, zeilen }: Katalog, schluessel: string, code: Sprache): string {
  const vorlage = deutsch.get(schluessel) ?? ''
  const zeile = zeilen.get(schluessel)
  const text = code === 'de' ? undefined : zeile?.[code]
  if (!zeile || !text) return vorlage
  if (!istAlt(zeile, vorlage, code)) return text
  return istUnverzichtbar(schluessel) || uebersetzungFehler(vorlage, text).length ? vorlage : text
}
