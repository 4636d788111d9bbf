/** Browsers on phones may; all others have nothing to shake. */
export const spueren = (was: 'wahl' | 'wurf' | 'erfolg'): void => {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(MUSTER[was])
}

const MUSTER = { wahl: 8, wurf: 18, erfolg: [20, 70, 30] }
