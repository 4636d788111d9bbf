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

/** How somebody is on their way, as far as it is known. */
interface Tempo {
  kmh?: number
  /** Upwards, in metres a minute. */
  steigen_m_min?: number
  hoehe_m?: number
}

/** As the device measures it, else by the way since another place. */
export function tempo(hier: Halt, vorher?: Halt): Tempo {
  const s = vorher ? (hier.um - vorher.um) / 1000 : 0
  const seit = vorher && s >= MIN_S && s <= MAX_S ? vorher : undefined
  const steigen = seit && Math.round((((hier.hoehe ?? NaN) - (seit.hoehe ?? NaN)) / s) * 60)
  const hoehe = Math.round(hier.hoehe ?? NaN)
  return {
    kmh:
      hier.tempo !== undefined && hier.tempo >= 0 ? gerundet(hier.tempo * 3.6) : seit && kmh(hier, seit, s),
    steigen_m_min: steigen !== undefined && Math.abs(steigen) < 20_000 ? steigen : undefined,
    hoehe_m: hoehe > -500 && hoehe < 20_000 ? hoehe : undefined,
  }
}

function kmh(hier: Halt, vorher: Halt, s: number): number {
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
