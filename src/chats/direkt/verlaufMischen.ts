import type { ChatVerlauf, Nachricht, VerlaufNeues, Zustellung } from '../typen'

/**
 * The chat after a load that brought only what is new. A message that the load doesn't touch stays the
 * same object: by that the timeline knows which rows it need not draw again.
 */
export function verlaufMischen<V extends ChatVerlauf>(bisher: V, neues: VerlaufNeues): V {
  const { tippt, online, serie, anrufe, fixiert, timer, stand, match_id } = neues
  const nachrichten = nachrichtenMischen(bisher.nachrichten, neues)
  return { ...bisher, nachrichten, tippt, online, serie, anrufe, fixiert, timer, stand, match_id }
}

function nachrichtenMischen(
  bisher: Nachricht[],
  { nachrichten, haken = {}, bearbeitungen = [], geaendert = [], entfernt = [] }: VerlaufNeues,
): Nachricht[] {
  const bekannt = new Set(bisher.map(({ id }) => id))
  const weg = new Set(entfernt)
  const ersatz = new Map(geaendert.map((nachricht) => [nachricht.id, nachricht]))
  const worte = new Map(bearbeitungen.map(({ id, text }) => [id, text]))

  return [...bisher, ...nachrichten.filter(({ id }) => !bekannt.has(id))]
    .filter(({ id }) => !weg.has(id))
    .map((nachricht) => ersatz.get(nachricht.id) ?? nachricht)
    .map((nachricht) => mitHaken(nachricht, haken[nachricht.id]))
    .map((nachricht) => mitWorten(nachricht, worte.get(nachricht.id)))
}

const mitHaken = (nachricht: Nachricht, status?: Zustellung): Nachricht =>
  !status || status === nachricht.status ? nachricht : { ...nachricht, status, gelesen: status === 'gelesen' }

/** A translation of the old words would no longer fit. */
export const mitWorten = (nachricht: Nachricht, text?: string): Nachricht =>
  text === undefined || text === nachricht.text
    ? nachricht
    : { ...nachricht, text, bearbeitet: true, uebersetzungen: {} }
