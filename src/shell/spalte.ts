import { createContext, use } from 'react'
import { useWindowDimensions } from 'react-native'

interface Spalte {
  breite: number
  /** From its right edge to the window's. */
  rechts: number
}

export const SpalteCtx = createContext<Spalte | undefined>(undefined)

/** What the screen around has of the window's width: all of it, unless another stands beside it. */
export function useSpalte(): Spalte {
  const { width } = useWindowDimensions()
  return use(SpalteCtx) ?? { breite: width, rechts: 0 }
}
