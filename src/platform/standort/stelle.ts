import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
} from 'expo-location'

export interface Stelle {
  lat: number
  lng: number
  /** Metres around it; missing when the device can't tell. */
  genauigkeit?: number
}

/** Whether the device may say where it is; `fragen` lets the system ask the member. */
export const darfOrten = async (fragen: boolean): Promise<boolean> =>
  (await (fragen ? requestForegroundPermissionsAsync() : getForegroundPermissionsAsync())).granted

export const alsStelle = ({ coords }: Pick<LocationObject, 'coords'>): Stelle => ({
  lat: coords.latitude,
  lng: coords.longitude,
  genauigkeit: coords.accuracy ?? undefined,
})

/** Where the device is right now. */
export const stelle = async (): Promise<Stelle> =>
  alsStelle(await getCurrentPositionAsync({ accuracy: Accuracy.High }))
