import { BackHandler } from 'react-native'

/** The system's back key does this instead of leaving the screen, until the answer is called. */
export function zurueckTaste(tun: () => void): () => void {
  const hoerer = BackHandler.addEventListener('hardwareBackPress', () => {
    tun()
    return true
  })
  return () => hoerer.remove()
}

/** On phones a layer is a window of its own, which hears of the back key by itself. */
export const zurueckInSchicht = (_tun: () => void): (() => void) => nichts

const nichts = () => undefined
