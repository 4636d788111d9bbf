import type { Nachricht, VerlaufNeues } from '../typen'
import { wieWeit } from '../zustellung'

/** Between two the record leaves out whose words these are: only the way to the chat tells the other's name. */
export function vonZweien<V extends VerlaufNeues>(verlauf: V, name: string): V {
  const ergaenzt = (nachricht: Nachricht): Nachricht => {
    const { von_mir, antwort } = nachricht
    return {
      ...nachricht,
      ...(von_mir ? { status: wieWeit(nachricht) } : { name }),
      ...(antwort && { antwort: { ...antwort, name } }),
    }
  }
  const { nachrichten = [], geaendert } = verlauf
  return {
    ...verlauf,
    nachrichten: nachrichten.map(ergaenzt),
    ...(geaendert && { geaendert: geaendert.map(ergaenzt) }),
  }
}
