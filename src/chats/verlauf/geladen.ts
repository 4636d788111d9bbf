import { replaceEqualDeep } from '@tanstack/react-query'
import type { Nachricht, NachrichtId, Zustellung } from '../typen'
import type { Neues, Seite } from './typen'

/** What is there of a talk: its end, and the part of it that the member has gone back to. */
export interface Geladen extends Omit<Neues<Nachricht>, keyof Seite>, Seite {
  /** Shown instead of the end, until the member comes back or reads on up to it. */
  stelle?: Seite
}

export const gezeigt = ({ nachrichten, frueher, stelle }: Geladen): Seite =>
  stelle ?? { nachrichten, frueher }

/**
 * The talk after a load that brought only what is new. A message that the load doesn't touch stays the same object:
 * by that the timeline knows which rows it need not draw again.
 */
export function mitNeuem(
  bisher: Geladen,
  neues: Geladen,
): Pick<Geladen, 'nachrichten' | 'stelle' | 'gesperrt'> {
  const bekannt = new Set(bisher.nachrichten.map(({ id }) => id))
  const dazu = neues.nachrichten.filter(({ id }) => !bekannt.has(id))
  const { stelle } = bisher
  return {
    nachrichten: auffrischen([...bisher.nachrichten, ...dazu], neues),
    gesperrt: neues.gesperrt,
    ...(stelle && { stelle: { ...stelle, nachrichten: auffrischen(stelle.nachrichten, neues) } }),
  }
}

function auffrischen(
  alle: readonly Nachricht[],
  { haken = {}, bearbeitungen = [], geaendert = [], entfernt = [] }: Omit<Geladen, 'nachrichten'>,
): Nachricht[] {
  const weg = new Set(entfernt)
  const ersatz = new Map(geaendert.map((nachricht) => [nachricht.id, nachricht]))
  const worte = new Map(bearbeitungen.map(({ id, text }) => [id, text]))
  return alle
    .filter(({ id }) => !weg.has(id))
    .map((nachricht) => ersatz.get(nachricht.id) ?? nachricht)
    .map((nachricht) => mitHaken(nachricht, haken[nachricht.id]))
    .map((nachricht) => mitWorten(nachricht, worte.get(nachricht.id)))
}

const mitHaken = (nachricht: Nachricht, status?: Zustellung): Nachricht =>
  !status || status === nachricht.status ? nachricht : { ...nachricht, status, gelesen: status === 'gelesen' }

/** A translation of the old words would no longer fit. */
const mitWorten = (nachricht: Nachricht, text?: string): Nachricht =>
  text === undefined || text === nachricht.text
    ? nachricht
    : { ...nachricht, text, bearbeitet: true, uebersetzungen: {} }

/** The newer talk, in which each message that has not changed is the same object as before, wherever it stands now. */
export function mitAltem<G extends Geladen>(bisher: G | undefined, neu: G): G {
  if (!bisher) return neu
  const { nachrichten, stelle, ...rest } = neu
  const { nachrichten: vorher, stelle: dort, ...uebrig } = bisher
  const alle = gleiche(vorher, nachrichten)
  const hier = stelle && gleicheSeite(dort, stelle)
  const zuvor = gesagtes(uebrig)
  const anderes = replaceEqualDeep(zuvor, gesagtes(rest))
  if (anderes === zuvor && alle === vorher && hier === dort) return bisher
  return { ...neu, ...anderes, nachrichten: alle, stelle: hier }
}

/** What a load leaves out and what it leaves open are the same, and no news. */
const gesagtes = (satz: object): object =>
  Object.fromEntries(Object.entries(satz).filter(([, wert]) => wert !== undefined))

function gleicheSeite(bisher: Seite | undefined, { nachrichten, frueher, spaeter }: Seite): Seite {
  const alle = gleiche(bisher?.nachrichten ?? [], nachrichten)
  const gleich = bisher?.nachrichten === alle && bisher.frueher === frueher && bisher.spaeter === spaeter
  return gleich ? bisher : { nachrichten: alle, frueher, spaeter }
}

/** They are found by their ids: an earlier page moves all of them. */
function gleiche(bisher: Nachricht[], neu: Nachricht[]): Nachricht[] {
  const vorher = new Map(bisher.map((nachricht) => [nachricht.id, nachricht]))
  const alle = neu.map((nachricht) => replaceEqualDeep(vorher.get(nachricht.id), nachricht))
  return alle.length === bisher.length && alle.every((eine, i) => eine === bisher[i]) ? bisher : alle
}

/** The talk with each message as `neu` makes it, which leaves out those it answers with nothing. */
export function mitJeder<G extends Geladen>(
  bisher: G,
  neu: (nachricht: Nachricht) => Nachricht | undefined,
): G {
  const alle = (nachrichten: Nachricht[]) => nachrichten.flatMap((eine) => neu(eine) ?? [])
  const { nachrichten, stelle } = bisher
  return {
    ...bisher,
    nachrichten: alle(nachrichten),
    ...(stelle && { stelle: { ...stelle, nachrichten: alle(stelle.nachrichten) } }),
  }
}

/** The talk with the page before what is shown. */
export function mitFrueherem<G extends Geladen>(bisher: G, { nachrichten, frueher }: Seite): G {
  const { nachrichten: da } = gezeigt(bisher)
  const davor = { nachrichten: [...ohne(nachrichten, da), ...da], frueher }
  return bisher.stelle ? { ...bisher, stelle: { ...bisher.stelle, ...davor } } : { ...bisher, ...davor }
}

/** The talk with the page after the part shown; where that meets the end, the two are one again. */
export function mitSpaeterem<G extends Geladen>(bisher: G, { nachrichten, spaeter }: Seite): G {
  const { stelle, nachrichten: ende } = bisher
  if (!stelle) return bisher
  const weiter = [...stelle.nachrichten, ...ohne(nachrichten, stelle.nachrichten)]
  const schon = new Set(weiter.map(({ id }) => id))
  const trifft = !spaeter || ende.some(({ id }) => schon.has(id))
  if (!trifft) return { ...bisher, stelle: { ...stelle, nachrichten: weiter, spaeter } }
  const rest = ohne(ende, weiter)
  return { ...bisher, nachrichten: [...weiter, ...rest], frueher: stelle.frueher, stelle: undefined }
}

const ohne = (nachrichten: readonly Nachricht[], diese: readonly Nachricht[]): Nachricht[] => {
  const schon = new Set<NachrichtId>(diese.map(({ id }) => id))
  return nachrichten.filter(({ id }) => !schon.has(id))
}
