import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { neuerZustand, type Zustand } from './zustand'

const PAUSE_MS = 200

/** The state and where it lasts. */
export interface Lager {
  zustand: Zustand
  /** Writes the state soon, if it has changed. */
  sichern: () => void
  /** Files of members, by a name that the back end gave them. */
  dateien: {
    lesen: (name: string) => Buffer | undefined
    schreiben: (name: string, inhalt: Buffer) => void
    loeschen: (name: string) => void
  }
}

/** For tests: nothing outlives the run. */
export function lagerImSpeicher(zustand = neuerZustand()): Lager {
  const dateien = new Map<string, Buffer>()
  return {
    zustand,
    sichern: () => undefined,
    dateien: {
      lesen: (name) => dateien.get(name),
      schreiben: (name, inhalt) => void dateien.set(name, inhalt),
      loeschen: (name) => void dateien.delete(name),
    },
  }
}

/** Keeps the state in a folder, so that a restart goes on where the last run stopped. */
export function lagerImOrdner(ordner: string): Lager {
  const datei = join(ordner, 'zustand.json')
  const ablage = join(ordner, 'dateien')
  mkdirSync(ablage, { recursive: true })

  const zustand = zustandLesen(datei)
  let geschrieben = ''
  let geplant = false

  function schreiben() {
    geplant = false
    const text = JSON.stringify(zustand)
    if (text === geschrieben) return
    // Renaming is atomic: a stop half-way leaves the old file whole.
    writeFileSync(`${datei}.neu`, text)
    renameSync(`${datei}.neu`, datei)
    geschrieben = text
  }
  process.once('exit', schreiben)

  return {
    zustand,
    sichern: () => {
      if (geplant) return
      geplant = true
      setTimeout(schreiben, PAUSE_MS)
    },
    dateien: {
      lesen: (name) => (existsSync(pfadIn(ablage, name)) ? readFileSync(pfadIn(ablage, name)) : undefined),
      schreiben: (name, inhalt) => writeFileSync(pfadIn(ablage, name), inhalt),
      loeschen: (name) => rmSync(pfadIn(ablage, name), { force: true }),
    },
  }
}

/** File names are our own ids; anything else could lead out of the folder. */
function pfadIn(ablage: string, name: string): string {
  if (!/^[\w-]+(\.\w+)?$/.test(name)) throw new Error(`Kein Dateiname: ${JSON.stringify(name)}`)
  return join(ablage, name)
}

function zustandLesen(datei: string): Zustand {
  if (!existsSync(datei)) return neuerZustand()
  try {
    // A part that an older run did not know yet begins as in a new state.
    return { ...neuerZustand(), ...JSON.parse(readFileSync(datei, 'utf8')) }
  } catch (fehler) {
    const kopie = `${datei}.defekt-${Date.now()}`
    renameSync(datei, kopie)
    console.error(`Der gespeicherte Zustand ist unlesbar (${(fehler as Error).message}).`)
    console.error(`Er liegt nun in ${kopie}; das Backend beginnt neu.`)
    return neuerZustand()
  }
}
