import { useWindowDimensions } from 'react-native'

/** The smallest phones; in the system's larger letters others have no more room for words than these. */
const SCHMAL = 350

export function useSchmal(): boolean {
  const { width, fontScale } = useWindowDimensions()
  return width / fontScale < SCHMAL
}
