import { Keyboard } from 'react-native'

/** Tells the height of the fully opened keyboard above the system's navigation area, and 0 once it is gone. */
export function tastaturHoeren(melden: (hoehe: number) => void): () => void {
  const gezeigt = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
    melden(endCoordinates.height),
  )
  const verborgen = Keyboard.addListener('keyboardDidHide', () => melden(0))
  return () => {
    gezeigt.remove()
    verborgen.remove()
  }
}
