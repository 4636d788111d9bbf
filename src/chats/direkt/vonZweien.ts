import type { Nachricht } from '../typen'
import type { Neues } from '../verlauf/typen'
import { wieWeit } from '../zustellung'

/** Between two each message leaves out whose words these are: those of the one, or of the other by this name. */
export function vonZweien<V extends Neues>(verlauf: V, name = ''): V {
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
