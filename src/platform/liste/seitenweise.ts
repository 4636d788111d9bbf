import type { ViewStyle } from 'react-native'

/** For each page of a list that pages: no swipe, however quick, passes one over. Phones do so by themselves. */
export const EINE_SEITE: ViewStyle = {}
