import type { Href } from 'expo-router'
import type { Kartenraum, Vorschlagskarte } from '../typen'

export const kartenSchluessel = ({ art, ziel_id }: Vorschlagskarte): string => `${art}:${ziel_id}`

/** A room that is new to the member is first met among all rooms. */
export const raumZiel = (karte: Vorschlagskarte, raum?: Kartenraum): Href =>
  raum && !raum.neu && karte.app_ziel
    ? (karte.app_ziel.replace('{raum}', () => encodeURIComponent(raum.raum)) as Href)
    : '/(tabs)/raeume'

/** Without a room that the member never wants to see here again. */
export function ohneRaum(
  karten: readonly Vorschlagskarte[],
  karte: Vorschlagskarte,
  raum: string,
): Vorschlagskarte[] {
  return karten.flatMap((eine) => {
    if (eine !== karte) return [eine]
    const raeume = eine.raeume?.filter((einer) => einer.raum !== raum)
    return raeume?.length ? [{ ...eine, raeume }] : []
  })
}
