import { AppState } from 'react-native'

/** Whether the member has the app before them. */
export function sichtbar(): boolean {
  const stand = AppState.currentState
  return stand !== 'background' && stand !== 'inactive'
}

/** Whether they are using it: a phone left alone goes dark by itself. */
export const benutzt = sichtbar

/** Hears when the app goes out of sight and comes back, until the answer is called. */
export function beiSicht(melden: (da: boolean) => void): () => void {
  const hoerer = AppState.addEventListener('change', () => melden(sichtbar()))
  return () => hoerer.remove()
}
