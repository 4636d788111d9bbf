import { type Blatt, blaetter, type Rolle } from '../tabelle'
import type { Zustand } from '../zustand'
import type { Lager } from './lager'

type Daten = Record<string, unknown>

type Ablage = Pick<Lager, 'zustand' | 'dateien'>

const GEGEBEN: readonly (Rolle | undefined)[] = ['eigen', 'beitrag', 'geteilt']

/** One thing in the state: what stands in `halter` under `name`. */
interface Eintrag {
  halter: Daten
  name: string
}

/** Where a record names a member, or a file. */
interface Stelle {
  id: string
  /** The smallest entry around it. */
  eintrag: Eintrag
  /** Where the id stands as a value; without it, it is the key of the entry. */
  wert?: Eintrag
  rolle?: Rolle
}

interface Satz {
  blatt: Blatt
  tabelle: string
  satz: Eintrag
}

/** All that is kept of one account becomes the other's. Of what both have one of, the other's stays. */
export function zusammenfuehren(lager: Lager, geht: string, bleibt: string): void {
  for (const { blatt, satz } of saetze(lager.zustand)) {
    const stellen = genannte(blatt, satz)
    const leute = new Set(stellen.map(({ id }) => id))
    // Whoever is alone in it was so before: a room that nobody has joined yet stays.
    const nurBeide = leute.size === 2 && leute.has(geht) && leute.has(bleibt)
    if (nurBeide && (blatt.zwischen === true || blatt.zwischen?.(inhalt(satz)))) {
      loeschen(lager, blatt, satz)
      continue
    }
    // Backwards, as an entry that leaves a list moves those behind it.
    for (const { id, eintrag, wert } of stellen.reverse()) {
      if (id !== geht) continue
      if (wert) umschreiben(wert, bleibt)
      else if (eintrag.halter !== satz.halter) umbenennen(eintrag, bleibt)
    }
  }
  // Only now, when what the two records say of each other is settled.
  for (const { blatt, satz } of saetze(lager.zustand)) {
    if (satz.name !== geht || !('$' in blatt.wessen)) continue
    const { halter } = satz
    if (!Object.hasOwn(halter, bleibt)) halter[bleibt] = halter[geht]
    else if (blatt.vereinen) blatt.vereinen(halter[bleibt], halter[geht])
    else loeschen(lager, blatt, satz)
    delete halter[geht]
    // Nobody has anything against themselves.
    if (blatt.zwischen) delete (halter[bleibt] as Daten)[bleibt]
  }
}

/** Whose it is what is kept under this key: whoever gets it with their data, in the order in which it names them. */
export const besitzer = (blatt: Blatt, halter: Daten, name: string): string[] =>
  genannte(blatt, { halter, name }).flatMap(({ id, rolle }) => (GEGEBEN.includes(rolle) ? id : []))

/** What the account's member may have of all that is kept, by table and key. */
export function ausgeben(zustand: Zustand, wer: string): Record<string, Daten> {
  const alles: Record<string, Daten> = {}
  for (const { blatt, tabelle, satz } of saetze(zustand)) {
    if (!besitzer(blatt, satz.halter, satz.name).includes(wer)) continue
    const kopie = { halter: { [satz.name]: JSON.parse(JSON.stringify(inhalt(satz))) }, name: satz.name }
    // What the same record keeps for others alone stays with them.
    for (const { id, eintrag, rolle } of genannte(blatt, kopie).reverse()) {
      const fremdes = id !== wer && (rolle === 'eigen' || rolle === 'intern')
      if (fremdes && eintrag.halter !== kopie.halter) entnehmen(eintrag)
    }
    alles[tabelle] = { ...alles[tabelle], ...kopie.halter }
  }
  return alles
}

/** Deletes what goes with the account. What stays with others names it no longer. */
export function entfernen(lager: Ablage, wer: string): void {
  for (const { blatt, satz } of saetze(lager.zustand)) {
    for (const { id, eintrag, wert, rolle } of genannte(blatt, satz).reverse()) {
      if (id !== wer || rolle === 'akte') continue
      if (rolle === 'geteilt' || rolle === 'fremd') {
        if (wert && !Array.isArray(wert.halter)) wert.halter[wert.name] = ''
        else entnehmen(wert ?? eintrag)
      } else if (eintrag.halter === satz.halter) loeschen(lager, blatt, satz)
      else entnehmen(eintrag)
    }
  }
}

/** Ends what opens something of these members' to whoever holds it, but for what `bleibt`. */
export function zugaengeBeenden(
  zustand: Zustand,
  wer: readonly string[],
  bleibt: (satz: { anmeldung?: string }) => boolean,
): void {
  const welche = tabellen.filter(({ blatt }) => Object.values(blatt.wessen).includes('zugang'))
  for (const { blatt, satz } of saetze(zustand, welche)) {
    const oeffnet = genannte(blatt, satz).some(({ id, rolle }) => rolle === 'zugang' && wer.includes(id))
    if (oeffnet && !bleibt(inhalt(satz) as Daten)) delete satz.halter[satz.name]
  }
}

/** The names of the files that are the member's own. */
export const eigeneDateien = (zustand: Zustand, wer: string): string[] =>
  saetze(zustand).flatMap(({ blatt, satz }) => {
    const ist = ({ id, eintrag, rolle }: Stelle) =>
      id === wer && rolle === 'eigen' && eintrag.halter === satz.halter
    return blatt.dateien && genannte(blatt, satz).some(ist) ? dateienIn(blatt, satz) : []
  })

let tabellen: ReturnType<typeof blaetter> = []

/** They are handed over: fetched from here, they would load the whole back end before what asks for this file. */
export function tabellenNennen(gruppen: object): void {
  tabellen = blaetter(gruppen)
}

/** Every record of every table. */
const saetze = (zustand: Zustand, welche = tabellen): Satz[] =>
  welche.flatMap(({ weg, blatt }): Satz[] => {
    const halter = weg.slice(0, -1).reduce((gruppe, name) => gruppe[name] as Daten, zustand as Daten)
    const name = weg.at(-1) ?? ''
    const tabelle = weg.join('.')
    if (blatt.art === 'wert') return [{ blatt, tabelle, satz: { halter, name } }]
    const alle = halter[name] as Daten
    return Object.keys(alle).map((id) => ({ blatt, tabelle, satz: { halter: alle, name: id } }))
  })

const genannte = ({ wessen }: Blatt, satz: Eintrag): Stelle[] =>
  Object.entries(wessen).flatMap(([ort, rolle]) =>
    stellenIn(satz, ort.split('.')).map((stelle) => ({ ...stelle, rolle })),
  )

/** The ids to which these steps lead; `um` is the smallest entry on the way there. */
function stellenIn(hier: Eintrag, [schritt, ...weiter]: string[], um = hier): Stelle[] {
  const wert = inhalt(hier)
  if (schritt === '$') return [{ id: hier.name, eintrag: hier }]
  if (!schritt) return typeof wert === 'string' ? [{ id: wert, eintrag: um, wert: hier }] : []
  if (typeof wert !== 'object' || wert === null) return []
  const halter = wert as Daten
  if (schritt === '#') return Object.keys(halter).map((name) => ({ id: name, eintrag: { halter, name } }))
  if (schritt !== '*') return stellenIn({ halter, name: schritt }, weiter, um)
  return Object.keys(halter).flatMap((name) => stellenIn({ halter, name }, weiter))
}

const inhalt = ({ halter, name }: Eintrag): unknown => halter[name]

/** A list of people names each once, where the first of the two stood: who leads a room goes on leading it. */
function umschreiben(wert: Eintrag, id: string): void {
  const { halter, name } = wert
  const schon = Array.isArray(halter) ? halter.indexOf(id) : -1
  const davor = schon >= 0 && schon < Number(name)
  if (!davor) halter[name] = id
  if (schon >= 0) entnehmen(davor ? wert : { halter, name: String(schon) })
}

function umbenennen({ halter, name }: Eintrag, id: string): void {
  if (!Object.hasOwn(halter, id)) halter[id] = halter[name]
  delete halter[name]
}

function entnehmen({ halter, name }: Eintrag): void {
  if (Array.isArray(halter)) halter.splice(Number(name), 1)
  else delete halter[name]
}

const dateienIn = ({ dateien = [] }: Blatt, satz: Eintrag): string[] =>
  dateien.flatMap((ort) => stellenIn(satz, ort.split('.')).map(({ id }) => id))

function loeschen({ dateien }: Ablage, blatt: Blatt, satz: Eintrag): void {
  for (const name of dateienIn(blatt, satz)) dateien.loeschen(name)
  delete satz.halter[satz.name]
}
