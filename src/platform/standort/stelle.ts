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

/** Whether the member lets the device tell no more than about where it is: two kilometres around. */
export const nurUngefaehr = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).android?.accuracy === 'coarse'

export const alsStelle = ({ coords }: Pick<LocationObject, 'coords'>): Stelle => ({
  lat: coords.latitude,
  lng: coords.longitude,
  genauigkeit: coords.accuracy ?? undefined,
})

/** Where the device is right now. */
export const stelle = async (): Promise<Stelle> =>
  alsStelle(await getCurrentPositionAsync({ accuracy: Accuracy.High }))
