import type { ScrollViewInstance } from 'react-native'

/** A phone's `maintainVisibleContentPosition` does it. */
export const ortsfest = (_rolle: ScrollViewInstance | null) => (): void => undefined
