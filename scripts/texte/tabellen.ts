import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import type { Sprache } from '../../src/texts/sprachen'

/**
 * One text in its languages. Where a call of `t` holds the German, `de` is the German that was translated;
 * otherwise it is the German itself, and changing it there is enough.
 */
export type Zeile = { [S in Sprache]?: string } & {
  /** Tells from which German text the translations were made. */
  von?: string
  /** The languages whose translation comes from an earlier one still. */
  veraltet?: string
}

export type Zeilen = Map<string, Zeile>

const ORDNER = 'src/texts'

export const fingerabdruck = (deutsch: string) =>
  createHash('sha256').update(deutsch).digest('hex').slice(0, 6)

/** All rows by their dotted keys. */
export function tabellenLesen(): Zeilen {
  const namen = readdirSync(ORDNER).filter((name) => name.endsWith('.json'))
  return new Map(
    namen.flatMap((name) => {
      const bereich = name.replace('.json', '')
      return Object.entries(tabelle(name)).map(([rest, zeile]): [string, Zeile] => [
        `${bereich}.${rest}`,
        zeile,
      ])
    }),
  )
}

function tabelle(name: string): Record<string, Zeile> {
  try {
    return JSON.parse(readFileSync(`${ORDNER}/${name}`, 'utf8'))
  } catch (fehler) {
    throw new Error(`${ORDNER}/${name}: ${(fehler as Error).message}`)
  }
}

export function tabellenSchreiben(zeilen: Zeilen): void {
  const tabellen: Record<string, Record<string, Zeile>> = {}
  for (const [schluessel, zeile] of zeilen) {
    const [bereich = '', ...rest] = schluessel.split('.')
    tabellen[bereich] ??= {}
    tabellen[bereich][rest.join('.')] = zeile
  }
  for (const [bereich, inhalt] of Object.entries(tabellen)) {
    writeFileSync(`${ORDNER}/${bereich}.json`, JSON.stringify(inhalt))
  }
  // Sorts them, so that two branches seldom write at the same place.
  execFileSync(process.execPath, [require.resolve('@biomejs/biome/bin/biome'), 'check', '--write', ORDNER])
}
