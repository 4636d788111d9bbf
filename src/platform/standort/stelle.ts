import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
} from 'expo-location'

export interface Stelle {
  lat: number
  lng: number
  /** Metres around it; missing when the device can't tell. */
  genauigkeit?: number
  /** Metres above the sea. */
  hoehe?: number
  /** Metres a second, where the device measures them. */
  tempo?: number
}

/** Whether the device may say where it is; `fragen` lets the system ask the member. */
export const darfOrten = async (fragen: boolean): Promise<boolean> =>
  (await (fragen ? requestForegroundPermissionsAsync() : getForegroundPermissionsAsync())).granted

/** Whether the member lets the device tell no more than about where it is: two kilometres around. */
export async function nurUngefaehr(): Promise<boolean> {
  const { android, ios } = await getForegroundPermissionsAsync()
  return android?.accuracy === 'coarse' || ios?.accuracy === 'reduced'
}

export const alsStelle = ({ coords }: Pick<LocationObject, 'coords'>): Stelle => ({
  lat: coords.latitude,
  lng: coords.longitude,
  genauigkeit: coords.accuracy ?? undefined,
  hoehe: coords.altitude ?? undefined,
  tempo: coords.speed ?? undefined,
})

/** Where the device is right now. */
export const stelle = async (): Promise<Stelle> =>
  alsStelle(await getCurrentPositionAsync({ accuracy: Accuracy.High }))

/** Where it last was, as far as it still knows: that costs no battery. */
export async function letzteStelle(): Promise<Stelle | undefined> {
  const letzte = await getLastKnownPositionAsync()
  return letzte ? alsStelle(letzte) : undefined
}
