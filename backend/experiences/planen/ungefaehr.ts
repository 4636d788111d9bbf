import { aufenthalt, quadrat } from '../../map/ort'
import { ortIn } from '../../profile/ort/orte'
import type { Zustand } from '../../zustand'
import type { Ereignis } from '../typen'

/**
 * Where a place lies that was only named: in the town of its name, else somewhere around its host. How far it is others
 * may ask from anywhere, and must not find the host's home by it.
 */
export function ungefaehr(zustand: Zustand, gastgeber: string, name: string): Pick<Ereignis, 'punkt'> {
  const hier = aufenthalt(zustand, gastgeber)
  const stadt = ortIn(name, zustand.mitglieder[gastgeber]?.konto.country ?? '')
  const wo = stadt ?? (hier && quadrat(hier.punkt))
  return wo ? { punkt: [wo.lat, wo.lon] } : {}
}
