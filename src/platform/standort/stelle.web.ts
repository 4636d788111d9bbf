import type { Stelle } from './stelle'

/** A browser asks only as the page wants to know the place, and tells by that answer whether it may. */
export async function darfOrten(fragen: boolean): Promise<boolean> {
  const { state = 'prompt' } = (await navigator.permissions?.query({ name: 'geolocation' })) ?? {}
  if (state !== 'prompt' || !fragen) return state === 'granted'
  return new Promise((fertig) => {
    navigator.geolocation.getCurrentPosition(
      () => fertig(true),
      ({ code, PERMISSION_DENIED }) => fertig(code !== PERMISSION_DENIED),
      { maximumAge: Number.POSITIVE_INFINITY, timeout: 20_000 },
    )
  })
}

export const nurUngefaehr = async (): Promise<boolean> => false

export const alsStelle = ({ coords }: GeolocationPosition): Stelle => ({
  lat: coords.latitude,
  lng: coords.longitude,
  genauigkeit: coords.accuracy,
  hoehe: coords.altitude ?? undefined,
  tempo: coords.speed ?? undefined,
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

export const letzteStelle = (): Promise<Stelle | undefined> =>
  new Promise((fertig) => {
    navigator.geolocation.getCurrentPosition(
      (da) => fertig(alsStelle(da)),
      () => fertig(undefined),
      { maximumAge: Number.POSITIVE_INFINITY, timeout: 20_000 },
    )
  })
