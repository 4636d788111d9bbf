import type { Stelle } from '@/platform/standort/stelle'

/** Where the device was, and when. */
export interface Halt extends Stelle {
  um: number
}

/** Between two places nearer in time, a wrong metre makes a car of a walker; much later they say nothing. */
const MIN_S = 20
const MAX_S = 900

const METER_JE_BREITENGRAD = 110_540
const METER_JE_LAENGENGRAD = 111_320

/** In km/h: as the device measures it, else by the way since another place. */
export function kmh(hier: Halt, vorher?: Halt): number | undefined {
  if (hier.tempo !== undefined && hier.tempo >= 0) return gerundet(hier.tempo * 3.6)
  const s = vorher ? (hier.um - vorher.um) / 1000 : 0
  if (!vorher || s < MIN_S || s > MAX_S) return undefined
  const weg = Math.hypot(
    (hier.lng - vorher.lng) * METER_JE_LAENGENGRAD * Math.cos((hier.lat * Math.PI) / 180),
    (hier.lat - vorher.lat) * METER_JE_BREITENGRAD,
  )
  // Within what the device can't tell apart nobody has moved.
  const unsicher = ((vorher.genauigkeit ?? 0) + (hier.genauigkeit ?? 0)) / 2
  return weg <= unsicher ? 0 : gerundet((weg / s) * 3.6)
}

const gerundet = (zahl: number): number => Math.min(1500, Math.round(zahl * 10) / 10)

/** The place from which the next speed is measured: the old one until it is far enough back. */
export const messpunkt = (hier: Halt, vorher?: Halt): Halt =>
  vorher && hier.um - vorher.um < MIN_S * 1000 ? vorher : hier
