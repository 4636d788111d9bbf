import { useWindowDimensions } from 'react-native'

/** Whether less than so many points are left for words; in the system's larger letters a phone has fewer of them. */
export function useSchmal(breite: number): boolean {
  const { width, fontScale } = useWindowDimensions()
  return width / fontScale < breite
}
