import type { Datei } from './dateiTeil'

export interface GewaehlteDatei extends Datei {
  /** Bytes. */
  groesse: number
}

/** Documents leave from a browser alone. */
export const DATEIEN_WAEHLBAR = false

/** One of the device's files, of those with such endings; undefined when the member lets it be. */
export const dateiWaehlen = async (_endungen: readonly string[]): Promise<GewaehlteDatei | undefined> =>
  undefined
