import { grafikMoeglich } from '../../geraet/grafik'

/** Whether this browser can run what finds faces. */
export const linsenMoeglich = (): boolean =>
  typeof WebAssembly === 'object' && navigator.mediaDevices !== undefined && grafikMoeglich()
