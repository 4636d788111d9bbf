import { aufenthalt, quadrat } from '../../map/ort'
import { landBei, ortIn } from '../../profile/ort/orte'
import type { Zustand } from '../../zustand'
import type { Ereignis } from '../typen'

/**
 * Where a place lies that was only named: in the town of its name, else somewhere around its host. How far it is others
 * may ask from anywhere, and must not find the host's home by it.
 */
export function ungefaehr(
  zustand: Zustand,
  gastgeber: string,
  name: string,
): Pick<Ereignis, 'punkt' | 'imOrt'> {
  const hier = aufenthalt(zustand, gastgeber)
  const stadt = ortIn(name, zustand.mitglieder[gastgeber]?.konto.country ?? '')
  const wo = stadt ?? (hier && quadrat(hier.punkt))
  return wo
    ? { punkt: [wo.lat, wo.lon], ...(stadtIn(zustand, gastgeber, name) && { imOrt: true as const }) }
    : {}
}

/** The town that a typed name tells, near enough for the map of a tour. One abroad is more likely a "Café Rom". */
export function stadtIn(zustand: Zustand, gastgeber: string, name: string): Ereignis['punkt'] {
  const land = zustand.mitglieder[gastgeber]?.konto.country ?? ''
  const stadt = ortIn(name, land)
  return stadt && landBei(stadt) === land ? [stadt.lat, stadt.lon] : undefined
}
