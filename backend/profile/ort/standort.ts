import { Abweisung } from '../../Abweisung'
import { text, wahr } from '../../lesen'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'
import { meins } from '../meinProfil'
import { istOrtsname } from './orte'

/** In km; 0 is the whole country. */
const RADIEN: readonly number[] = [5, 10, 25, 50, 100, 250, 0]

/** Where the member lives. */
export const standort = modul()

standort.put('/me/standort', async (c) => {
  const gesagt = await koerper<{
    lat: number
    lon: number
    enabled: boolean
    radius_km: number
    region: string
  }>(c)
  const profil = meins(c)
  const radius_km = radiusLesen(gesagt.radius_km, RADIEN)
  if (!wahr(gesagt.enabled)) {
    // Nobody needs the place any more, so it is forgotten.
    profil.standort = { radius_km }
    return c.json({ ok: true })
  }
  if (!profil.einwilligungen.standort) {
    throw new Abweisung(403, t('abw.standort', 'Dafür braucht es deine Einwilligung zum Standort.'))
  }
  const punkt = punktLesen(gesagt.lat, gesagt.lon)
  const bisher = profil.standort?.wo
  // A new radius comes with the old place, which keeps its name.
  const stadt = bisher?.lat === punkt.lat && bisher.lon === punkt.lon ? bisher.stadt : undefined
  profil.standort = { radius_km, wo: { ...punkt, stadt: ortsnameLesen(gesagt.region) ?? stadt } }
  return c.json({ ok: true })
})

export function radiusLesen(wert: unknown, moeglich: readonly number[]): number {
  const radius = moeglich.find((einer) => einer === wert)
  if (radius !== undefined) return radius
  throw new Abweisung(400, t('abw.umkreis', 'Diesen Umkreis gibt es nicht.'))
}

/** To about one kilometre: nobody shall find a door by it. */
export function punktLesen(lat: unknown, lon: unknown): { lat: number; lon: number } {
  if (typeof lat !== 'number' || typeof lon !== 'number' || !(Math.abs(lat) <= 90 && Math.abs(lon) <= 180)) {
    throw new Abweisung(400, t('abw.ort', 'Diesen Ort kennen wir nicht.'))
  }
  const grob = (grad: number) => Math.round(grad * 100) / 100
  return { lat: grob(lat), lon: grob(lon) }
}

export function ortsnameLesen(wert: unknown): string | undefined {
  const name = text(wert)
  if (!name) return undefined
  if (!istOrtsname(name)) throw new Abweisung(400, t('abw.ort', 'Diesen Ort kennen wir nicht.'))
  return name
}
