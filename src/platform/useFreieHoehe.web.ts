import { useWindowDimensions } from 'react-native'

/** A browser's window is what the keyboard leaves of it. */
export const useFreieHoehe = (): number => useWindowDimensions().height
