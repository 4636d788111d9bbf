/*
 * Explains in Spanish why the country is asked for once.
 */
import type { Uebersetzung } from '../de'

export const lf: Uebersetzung['lf'] = {
  warum: 'El país determina el precio, la moneda y los impuestos; por eso lo preguntamos una vez.',
}
