import type { Stelle } from './stelle'

/** A browser asks by itself as the page wants to know. */
export async function darfOrten(fragen: boolean): Promise<boolean> {
  const { state = 'prompt' } = (await navigator.permissions?.query({ name: 'geolocation' })) ?? {}
  return state === 'granted' || (fragen && state === 'prompt')
}

export const alsStelle = ({ coords }: GeolocationPosition): Stelle => ({
  lat: coords.latitude,
  lng: coords.longitude,
  genauigkeit: coords.accuracy,
})

/** Not what the browser still knows from before: the member may have moved. */
export const stelle = (): Promise<Stelle> =>
  new Promise((fertig, scheitern) => {
    navigator.geolocation.getCurrentPosition((da) => fertig(alsStelle(da)), scheitern, {
      enableHighAccuracy: true,
      maximumAge: 0,
      timeout: 20_000,
    })
  })
