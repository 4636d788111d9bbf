import { ZOOM_MAX } from '../ansicht/ansicht'
import { type Haufen, haufen } from '../ansicht/haufen'
import type { GanzeKarte } from '../ganz'
import type { Kartenfreund, Punkt } from '../typen'

/** Somebody on the map: a friend, or the member. */
export interface Aufgetaucht extends Kartenfreund {
  ich?: boolean
}

/** So far apart pins stay by themselves, in pixels. */
const ZELLE = 64

/** Nearer than this in degrees is one spot: no zoom takes them apart. */
const EIN_ORT = 0.003

/** From this level on a tap opens a list instead of coming nearer. */
const NAH = 14

export const haufenVon = (
  { auf_karte, name, foto, avatar }: GanzeKarte,
  user_id: string,
  ich: Punkt | undefined,
  z: number,
): Haufen<Aufgetaucht>[] =>
  haufen<Aufgetaucht>(
    [...auf_karte, ...(ich ? [{ ...ich, user_id, name, foto, avatar, ich: true }] : [])],
    z,
    ZELLE,
  )

/** How near the map comes for a tap on several; none where they stand together. */
export function naeher({ glieder }: Haufen<Aufgetaucht>, z: number): number | undefined {
  const [erster] = glieder
  const ein_ort = glieder.every(
    ({ lat, lon }) => erster && Math.abs(lat - erster.lat) < EIN_ORT && Math.abs(lon - erster.lon) < EIN_ORT,
  )
  return ein_ort || z >= NAH ? undefined : Math.min(z + 2, ZOOM_MAX)
}
