import type { RefObject } from 'react'
import type { View } from 'react-native'

/** A phone's screen reader hears of what appears by its live text, and is led nowhere. */
export const useFokusHierher = (_hier: RefObject<View | null>): void => undefined
