/** Whether this browser can run what finds faces. */
export const linsenMoeglich = (): boolean =>
  typeof WebAssembly === 'object' && navigator.mediaDevices !== undefined
