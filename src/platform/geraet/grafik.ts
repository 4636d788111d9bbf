let moeglich: boolean | undefined

/** Whether the browser draws with the graphics processor: some have it switched off. */
export function grafikMoeglich(): boolean {
  moeglich ??= Boolean(document.createElement('canvas').getContext('webgl2'))
  return moeglich
}
