import type { ViewStyle } from 'react-native'

export const EINE_SEITE = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle
