import type { Nachricht, Nachrichtsatz } from '../typen'
import { nachrichtLesen } from '../verlauf/nachrichtLesen'
import { wieWeit } from '../zustellung'

/** A message between two, which always says how far one's own has come. */
export function vonZweien(satz: Nachrichtsatz): Nachricht {
  const nachricht = nachrichtLesen(satz)
  return nachricht.von_mir ? { ...nachricht, status: wieWeit(nachricht) } : nachricht
}
