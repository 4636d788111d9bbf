import { DatabaseSync, type StatementSync } from 'node:sqlite'
import { type Blatt, blaetter, istBlatt } from '../tabelle'
import { beobachten, type Hoerer, type Ort } from './beobachten'

type Daten = Record<string, unknown>

/** The tables of one state: plain data in memory, and each record in SQLite. */
export interface Speicher<Z> {
  zustand: Z
  /** Saves all that has changed, or nothing: then the state is again what was saved last. */
  sichern: () => void
  /** Makes the state what was saved last. */
  verwerfen: () => void
  /** Whether there is something to save. */
  geaendert: () => boolean
  /** Another number after each change, but for what every call writes. */
  stand: () => number
  schliessen: () => void
}

const WARTEN_MS = 5000

/** So long at most what was deleted stays readable in the journal beside the file. */
const JOURNAL_MS = 60_000

export function speicherOeffnen<Z extends object>(gruppen: object, datei: string): Speicher<Z> {
  const db = new DatabaseSync(datei, { timeout: WARTEN_MS })
  // What is confirmed outlives the process; only a power cut may take the last moments.
  db.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL')
  // What members delete must not stay readable in the file.
  db.exec('PRAGMA secure_delete = ON')

  const wurzel: Daten = {}
  const geaendert = new Map<string, Aenderung>()
  let stand = 0
  const merken: Merken = (aenderung) => {
    const { ablage, satz, feld, stelle } = aenderung
    ablage.melden(satz)
    if (!ablage.blatt.beiJedemRuf) stand++
    if (!ablage.blatt.fluechtig) geaendert.set(JSON.stringify([ablage.name, satz, feld, stelle]), aenderung)
  }

  const ablagen = new Map<Blatt, Ablage>()
  for (const { weg, blatt } of blaetter(gruppen)) {
    const halter = weg.slice(0, -1).reduce((gruppe, name) => {
      gruppe[name] ??= {}
      return gruppe[name] as Daten
    }, wurzel)
    const ablage = new Ablage(db, blatt, weg, halter)
    ablage.laden()
    ablagen.set(blatt, ablage)
  }

  const gruppenOrt = (gruppe: Daten): Ort => ({
    satz: '',
    unter: (name) => {
      const was = gruppe[name] as object
      return istBlatt(was) ? (ablagen.get(was) as Ablage).ort(merken) : gruppenOrt(was as Daten)
    },
    geaendert: (name, vorher) => {
      const ablage = ablagen.get(gruppe[name] as Blatt)
      if (!ablage) throw new Error(`${name} is a group of tables: change what is in it.`)
      ablage.ersetzt(vorher, merken)
    },
  })

  function verwerfen(): void {
    for (const { ablage, satz } of geaendert.values()) {
      ablage.laden(satz)
      ablage.melden(satz)
    }
    geaendert.clear()
    stand++
  }

  // An earlier process may have left a journal behind.
  let voll = true
  let geleert = -JOURNAL_MS
  /** Moves the journal into the file, at a moment when nothing has to be saved. */
  function journalLeeren(): void {
    if (!voll || performance.now() - geleert < JOURNAL_MS) return
    geleert = performance.now()
    try {
      // Whoever reads the file meanwhile holds up nobody: a minute later is soon enough.
      db.exec('PRAGMA busy_timeout = 0')
      voll = db.prepare('PRAGMA wal_checkpoint(TRUNCATE)').get()?.busy !== 0
    } catch (fehler) {
      console.error(fehler)
    } finally {
      db.exec(`PRAGMA busy_timeout = ${WARTEN_MS}`)
    }
  }

  return {
    zustand: beobachten(wurzel, gruppenOrt(gruppen as Daten)) as Z,
    sichern() {
      if (!geaendert.size) return journalLeeren()
      try {
        db.exec('BEGIN IMMEDIATE')
        for (const { ablage, satz, feld, stelle } of geaendert.values()) ablage.schreiben(satz, feld, stelle)
        db.exec('COMMIT')
        voll = true
        geaendert.clear()
      } catch (fehler) {
        if (db.isTransaction) db.exec('ROLLBACK')
        verwerfen()
        throw fehler
      }
    },
    verwerfen,
    geaendert: () => geaendert.size > 0,
    stand: () => stand,
    schliessen: () => db.close(),
  }
}

interface Aenderung {
  ablage: Ablage
  satz: string
  /** The list in the record of which an entry has changed, or all of it. */
  feld?: string
  stelle?: string
}

type Merken = (aenderung: Aenderung) => void

/** One table in memory and in SQLite. */
class Ablage {
  readonly name: string
  private readonly feld: string
  private readonly einzeln: Readonly<Record<string, unknown>>
  private readonly befehle = new Map<string, StatementSync>()
  private readonly hoerer: Hoerer = new Set()

  constructor(
    private readonly db: DatabaseSync,
    readonly blatt: Blatt,
    weg: readonly string[],
    /** What the table stands in, under the last name of its way. */
    private readonly halter: Daten,
  ) {
    this.name = weg.join('.')
    this.feld = weg.at(-1) ?? ''
    this.einzeln = blatt.art === 'tabelle' ? blatt.einzeln : {}
    if (blatt.fluechtig) return
    db.exec(`CREATE TABLE IF NOT EXISTS "${this.name}" (id TEXT PRIMARY KEY, inhalt TEXT NOT NULL)`)
    for (const feld of Object.keys(this.einzeln)) {
      db.exec(
        `CREATE TABLE IF NOT EXISTS "${this.name}.${feld}"
        (id TEXT, stelle INTEGER, inhalt TEXT NOT NULL, PRIMARY KEY (id, stelle)) WITHOUT ROWID`,
      )
    }
  }

  melden(satz: string): void {
    for (const hoeren of this.hoerer) hoeren(satz)
  }

  /** Reads the table, or this record of it, as it was saved last. */
  laden(satz?: string): void {
    const { blatt, einzeln } = this
    if (blatt.art === 'wert') this.halter[this.feld] = kopie(blatt.leer)
    else if (satz === undefined) this.halter[this.feld] = {}
    else delete this.saetze[satz]
    if (blatt.fluechtig) return
    if (satz === undefined) this.kuerzen()
    const nur = satz === undefined ? '' : 'WHERE id = ?'
    const werte = satz === undefined ? [] : [satz]
    const { saetze } = this
    const zeilen = this.befehl(`SELECT * FROM "${this.name}" ${nur} ORDER BY rowid`)
    for (const { id, inhalt } of zeilen.iterate(...werte)) {
      const gelesen = unterlegt(blatt.leer, JSON.parse(String(inhalt)))
      for (const feld of Object.keys(einzeln)) (gelesen as Daten)[feld] = []
      saetze[String(id)] = gelesen
    }
    for (const [feld, leer] of Object.entries(einzeln)) {
      const zeilen = this.befehl(`SELECT * FROM "${this.name}.${feld}" ${nur} ORDER BY id, stelle`)
      for (const { id, inhalt } of zeilen.iterate(...werte)) {
        const liste = (saetze[String(id)] as Record<string, unknown[]> | undefined)?.[feld]
        liste?.push(unterlegt(leer, JSON.parse(String(inhalt))))
      }
    }
  }

  private kuerzen(): void {
    const { je, hoechstens } = this.blatt.neueste ?? {}
    if (je === undefined || hoechstens === undefined) return
    this.befehl(
      `DELETE FROM "${this.name}" WHERE rowid NOT IN (
        SELECT rowid FROM (
          SELECT rowid, ROW_NUMBER() OVER (
            PARTITION BY COALESCE(json_extract(inhalt, ?), id) ORDER BY rowid DESC
          ) AS rang FROM "${this.name}"
        ) ORDER BY rang, rowid DESC LIMIT ?
      )`,
    ).run(`$.${je}`, hoechstens)
  }

  schreiben(satz: string, feld?: string, stelle?: string): void {
    // A record named "constructor" that is gone would else be the one that every object has.
    const inhalt = Object.hasOwn(this.saetze, satz)
      ? (this.saetze[satz] as Record<string, unknown[]>)
      : undefined
    if (!feld) {
      if (inhalt === undefined) this.befehl(`DELETE FROM "${this.name}" WHERE id = ?`).run(satz)
      else {
        const ohne = Object.keys(this.einzeln).length
          ? Object.fromEntries(Object.entries(inhalt).filter(([name]) => !(name in this.einzeln)))
          : inhalt
        this.befehl(
          `INSERT INTO "${this.name}" VALUES (?, ?) ON CONFLICT DO UPDATE SET inhalt = excluded.inhalt`,
        ).run(satz, JSON.stringify(ohne))
      }
      return
    }
    const zeilen = `"${this.name}.${feld}"`
    const liste = inhalt?.[feld] ?? []
    if (stelle === undefined) {
      this.befehl(`DELETE FROM ${zeilen} WHERE id = ?`).run(satz)
      for (const i of liste.keys()) this.schreiben(satz, feld, String(i))
    } else if (Number(stelle) < liste.length) {
      this.befehl(
        `INSERT INTO ${zeilen} VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET inhalt = excluded.inhalt`,
      ).run(satz, Number(stelle), JSON.stringify(liste[Number(stelle)]))
    }
  }

  /** Another content for the whole table. */
  ersetzt(vorher: unknown, merken: Merken): void {
    const ort = this.ort(merken)
    const saetze =
      this.blatt.art === 'wert' ? [this.feld] : Object.keys({ ...(vorher as Daten), ...this.saetze })
    for (const satz of saetze) ort.geaendert(satz, undefined)
  }

  ort(merken: Merken): Ort {
    const merkeSatz = (satz: string) => merken({ ablage: this, satz })
    const merkeListe = (satz: string, feld: string, stelle?: string) =>
      merken({ ablage: this, satz, feld, stelle })

    if (this.blatt.art === 'wert') {
      const ort: Ort = { satz: this.name, unter: () => ort, geaendert: () => merkeSatz(this.feld) }
      return ort
    }

    const zeilenOrt = (satz: string, feld: string, stelle: string): Ort => {
      const ort: Ort = {
        satz: `${this.name}/${satz}`,
        unter: () => ort,
        geaendert: () => merkeListe(satz, feld, stelle),
      }
      return ort
    }
    const satzOrt = (satz: string): Ort => {
      const ort: Ort = {
        satz: `${this.name}/${satz}`,
        unter: (feld) =>
          feld in this.einzeln
            ? {
                satz: ort.satz,
                unter: (stelle) => zeilenOrt(satz, feld, stelle),
                geaendert: (stelle) => merkeListe(satz, feld, stelle === 'length' ? undefined : stelle),
              }
            : ort,
        geaendert: (feld) => (feld in this.einzeln ? merkeListe(satz, feld) : merkeSatz(satz)),
      }
      return ort
    }
    return {
      satz: '',
      hoerer: this.hoerer,
      unter: satzOrt,
      geaendert: (satz) => {
        merkeSatz(satz)
        for (const feld of Object.keys(this.einzeln)) merkeListe(satz, feld)
      },
    }
  }

  /** By their keys; that of a single value is its name. */
  private get saetze(): Daten {
    return this.blatt.art === 'tabelle' ? (this.halter[this.feld] as Daten) : this.halter
  }

  private befehl(sql: string): StatementSync {
    const befehl = this.befehle.get(sql) ?? this.db.prepare(sql)
    this.befehle.set(sql, befehl)
    return befehl
  }
}

const kopie = <T>(wert: T): T => (wert === undefined ? wert : JSON.parse(JSON.stringify(wert)))

const istObjekt = (wert: unknown): wert is Daten =>
  typeof wert === 'object' && wert !== null && !Array.isArray(wert)

/** What was saved, with what it lacks. */
function unterlegt(leer: unknown, gespeichert: unknown): unknown {
  if (!istObjekt(leer) || !istObjekt(gespeichert)) return gespeichert
  for (const [name, wert] of Object.entries(leer)) {
    gespeichert[name] = name in gespeichert ? unterlegt(wert, gespeichert[name]) : kopie(wert)
  }
  return gespeichert
}
