import { Platform } from 'react-native'

/** The typefaces of texts on pictures. iPhones don't know Android's names, and would write all of them alike. */
export const FAMILIEN = Platform.select({
  ios: { serif: 'Georgia', mono: 'Menlo', schreib: 'Snell Roundhand', schmal: 'Avenir Next Condensed' },
  default: { serif: 'serif', mono: 'monospace', schreib: 'cursive', schmal: 'sans-serif-condensed' },
})
