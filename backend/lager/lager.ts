import {
  chmodSync,
  copyFileSync,
  existsSync,
  linkSync,
  mkdirSync,
  openAsBlob,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs'
import { join } from 'node:path'
import { Abweisung } from '../Abweisung'
import type { Teil } from '../Teil'
import * as TEILE from '../teile'
import { t } from '../texte'
import { nachNennen } from '../trennung'
import { uhrStellen } from '../uhr'
import type { Zustand } from '../zustand'
import { dateienAufraeumen } from './aufraeumen'
import { nurLesen } from './beobachten'
import { type Speicher, speicherOeffnen } from './speicher'
import { tabellenNennen } from './wessen'

/** Sorted, as loaders hand them out in orders of their own; the others' demo data speaks of the members. */
export const teile: readonly [string, Teil][] = Object.entries<Teil>(TEILE).sort(
  ([a], [b]) => Number(b === 'mitglieder') - Number(a === 'mitglieder') || a.localeCompare(b),
)

const gruppen = Object.fromEntries(teile.map(([name, { tabellen = {} }]) => [name, tabellen as object]))
tabellenNennen(gruppen)
nachNennen(teile.map(([, teil]) => teil))

/** Files by their names, which the back end gives them. */
export interface Dateien {
  lesen: (name: string) => Buffer | undefined
  /** To hand on in parts, without the whole in memory. */
  oeffnen: (name: string) => Promise<Blob | undefined>
  schreiben: (name: string, inhalt: Buffer) => void
  /** Takes over a file that lies on the disk. */
  uebernehmen: (name: string, pfad: string) => void
  /** The same content under a second name: either can be deleted without the other. False where there is none. */
  verdoppeln: (name: string, neu: string) => boolean
  loeschen: (name: string) => void
}

/** The state and where it lasts. */
export interface Lager {
  zustand: Zustand
  /**
   * Called as a call begins; the function it returns saves what has changed, before the member hears of it.
   * When it can't be saved it is undone, and that function throws.
   */
  beginnen: () => () => void
  /** Whether there is something to save. */
  geaendert: () => boolean
  /** Another number after each change, but for what every call writes. */
  stand: () => number
  /** A file is written before the record that names it, and deleted once the record is saved without it. */
  dateien: Dateien
}

/** For tests: nothing outlives the run. */
export function lagerImSpeicher(demo = true): Lager {
  const dateien = new Map<string, Buffer>()
  const ablage: Dateien = {
    lesen: (name) => dateien.get(name),
    oeffnen: async (name) => {
      const inhalt = dateien.get(name)
      return inhalt && new Blob([new Uint8Array(inhalt)])
    },
    schreiben: (name, inhalt) => void dateien.set(name, inhalt),
    uebernehmen: (name, pfad) => void dateien.set(name, readFileSync(pfad)),
    verdoppeln: (name, neu) => {
      const inhalt = dateien.get(name)
      if (inhalt) dateien.set(neu, inhalt)
      return inhalt !== undefined
    },
    loeschen: (name) => void dateien.delete(name),
  }
  return lager(speicherOeffnen(gruppen, ':memory:'), ablage, demo)
}

/** Keeps the state in a folder, so that a restart goes on where the last run stopped. */
export function lagerImOrdner(ordner: string): Lager {
  const ablage = join(ordner, 'dateien')
  mkdirSync(ablage, { recursive: true })
  // What lies in it is nobody else's to read, whatever rights the files have.
  chmodSync(ordner, 0o700)
  const datei = join(ordner, 'velun.db')
  const schonDa = existsSync(datei)
  const geoeffnet = lager(speicherOeffnen<Zustand>(gruppen, datei), {
    lesen: (name) => (existsSync(pfadIn(ablage, name)) ? readFileSync(pfadIn(ablage, name)) : undefined),
    oeffnen: async (name) =>
      existsSync(pfadIn(ablage, name)) ? openAsBlob(pfadIn(ablage, name)) : undefined,
    schreiben: (name, inhalt) => ganzSchreiben(pfadIn(ablage, name), inhalt),
    uebernehmen: (name, pfad) => {
      const neu = `${pfadIn(ablage, name)}.neu`
      rmSync(neu, { force: true })
      try {
        // A large film would hold up everybody while it is copied.
        linkSync(pfad, neu)
      } catch {
        // From another disk.
        copyFileSync(pfad, neu)
      }
      renameSync(neu, pfadIn(ablage, name))
    },
    verdoppeln: (name, neu) => {
      const da = existsSync(pfadIn(ablage, name))
      if (da) linkSync(pfadIn(ablage, name), pfadIn(ablage, neu))
      return da
    },
    loeschen: (name) => rmSync(pfadIn(ablage, name), { force: true }),
  })
  // Whoever has mislaid the records still needs the files.
  if (schonDa) dateienAufraeumen(ablage, nurLesen(geoeffnet.zustand))
  return geoeffnet
}

function lager(speicher: Speicher<Zustand>, dateien: Dateien, mitDemo = true): Lager {
  const { zustand } = speicher
  // Without a time of its own it leaves the clock alone, which a test may have set.
  if (zustand.betrieb.vor) uhrStellen(zustand.betrieb.vor)
  for (const [name, { demo }] of teile) {
    if (zustand.betrieb.begonnen.includes(name)) continue
    if (mitDemo) demo?.(zustand)
    zustand.betrieb.begonnen.push(name)
  }
  speicher.sichern()

  const ueberfluessig = new Set<string>()
  let verworfen = 0
  return {
    zustand,
    geaendert: speicher.geaendert,
    stand: speicher.stand,
    beginnen: () => {
      const vorher = verworfen
      return () => {
        try {
          // Another call may have failed to save, and with its changes this one's first half is undone.
          if (verworfen !== vorher) speicher.verwerfen()
          else speicher.sichern()
        } catch (fehler) {
          console.error(fehler)
          verworfen++
        }
        if (verworfen !== vorher) {
          ueberfluessig.clear()
          throw new Abweisung(
            503,
            t('abw.speichern', 'Das konnten wir gerade nicht speichern. Bitte versuche es noch einmal.'),
          )
        }
        for (const name of ueberfluessig) dateien.loeschen(name)
        ueberfluessig.clear()
      }
    },
    dateien: { ...dateien, loeschen: (name) => void ueberfluessig.add(name) },
  }
}

/** Renaming is atomic: a stop half-way leaves no half file under the name. */
function ganzSchreiben(pfad: string, inhalt: Buffer): void {
  writeFileSync(`${pfad}.neu`, inhalt)
  renameSync(`${pfad}.neu`, pfad)
}

/** File names are our own ids; anything else could lead out of the folder. */
function pfadIn(ablage: string, name: string): string {
  if (!/^[\w-]+(\.\w+)?$/.test(name)) throw new Error(`Kein Dateiname: ${JSON.stringify(name)}`)
  return join(ablage, name)
}
