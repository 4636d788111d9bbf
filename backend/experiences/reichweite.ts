import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { aufenthalt, luftlinie } from '../map/ort'
import { regionVon } from '../rooms/themenraum'
import type { Zustand } from '../zustand'
import type { Ereignis } from './typen'

/** As far as the widest circle that a host can choose. */
const NAH_KM = 50

/** Whether it is near where a member lives or is travelling, as far as anybody can tell. */
export function inDerNaehe(zustand: Zustand, wer: string, { punkt }: NurLesbar<Ereignis>): boolean {
  const hier = aufenthalt(zustand, wer)
  return Boolean(hier && punkt && luftlinie(hier.punkt, { lat: punkt[0], lon: punkt[1] }) <= NAH_KM)
}

/** Whether a member lives, or is travelling, where the host wants it to be seen. */
export function inReichweite(
  zustand: Zustand,
  wer: string,
  { gastgeber, reichweite, unterraum, punkt }: NurLesbar<Ereignis>,
): boolean {
  if (unterraum && gastgeber) {
    const region = regionVon(zustand, wer)
    if (region && region === regionVon(zustand, gastgeber)) return true
  }
  const land = (einer = '') => nurLesen(zustand.mitglieder)[einer]?.konto.country ?? ''
  switch (reichweite?.art) {
    case 'laender':
      return reichweite.laender.includes(land(wer))
    case 'umkreis': {
      // Nobody can tell where it is.
      if (!punkt) return land(wer) === land(gastgeber)
      const hier = aufenthalt(zustand, wer)
      const [lat, lon] = punkt
      return hier !== undefined && luftlinie(hier.punkt, { lat, lon }) <= reichweite.km
    }
    default:
      return true
  }
}
