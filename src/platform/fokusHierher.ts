import type { RefObject } from 'react'
import type { ViewInstance } from 'react-native'

/** A phone's screen reader hears of what appears by its live text, and is led nowhere. */
export const useFokusHierher = (_hier: RefObject<ViewInstance | null>): void => undefined
