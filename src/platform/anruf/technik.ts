export type Technik = typeof import('react-native-webrtc')

let geladen: Technik | null | undefined

/** None in a build without it, where it fails to load. */
export function technik(): Technik | null {
  if (geladen === undefined) {
    try {
      geladen = require('react-native-webrtc') as Technik
    } catch {
      geladen = null
    }
  }
  return geladen
}
