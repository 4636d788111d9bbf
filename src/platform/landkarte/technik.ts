import { TurboModuleRegistry } from 'react-native'

export type Technik = typeof import('@maplibre/maplibre-react-native')

let geladen: Technik | null | undefined

/** None in a build without it, where loading it would fail. */
export function technik(): Technik | null {
  if (geladen === undefined) {
    geladen = TurboModuleRegistry.get('MLRNMapViewModule')
      ? (require('@maplibre/maplibre-react-native') as Technik)
      : null
  }
  return geladen
}
