import type { Route } from '../../../src/experiences/typen'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { text } from '../../lesen'
import { punktLesen } from '../../map/punkt'
import { t } from '../../texte'
import { koerper, modul } from '../../umgebung'

const PUNKTE_MAX = 25
const GEDULD_MS = 8000

/** As routing services call them. */
const PROFIL: Record<string, string> = { strasse: 'driving', velo: 'cycling', wandern: 'foot' }

type Stelle = NonNullable<Route['geometrie']>[number]

/** The way between the places of a tour. `ROUTEN_DIENST` is the address of a service that speaks OSRM's language. */
export const routen = modul()

routen.post('/me/routen', async (c) => {
  const { modus, punkte } = await koerper<{ modus: string; punkte: unknown[] }>(c)
  const profil = PROFIL[text(modus)]
  if (!profil || !Array.isArray(punkte) || punkte.length < 2 || punkte.length > PUNKTE_MAX) {
    throw new Abweisung(400, t('abw.angabe', 'Diese Angabe können wir so nicht lesen.'))
  }
  bremsen(c, 'routen', 120)
  const stellen = punkte.map((punkt): Stelle => {
    const { lat, lon } = Object(punkt)
    const gelesen = punktLesen({ lat, lng: lon })
    return [gelesen.lat, gelesen.lng]
  })
  const dienst = process.env.ROUTEN_DIENST
  if (!dienst) return c.json<Route>({ geometrie: stellen, luftlinie: true })
  try {
    return c.json<Route>({ geometrie: await fragen(dienst, profil, stellen), luftlinie: false })
  } catch (fehler) {
    console.error('routen', fehler)
    return c.json<Route>({ geometrie: stellen, luftlinie: true, hinweis: 'anbieter_fehler' })
  }
})

async function fragen(dienst: string, profil: string, stellen: readonly Stelle[]): Promise<Stelle[]> {
  const orte = stellen.map(([lat, lon]) => `${lon},${lat}`).join(';')
  const antwort = await fetch(`${dienst}/route/v1/${profil}/${orte}?overview=full&geometries=geojson`, {
    signal: AbortSignal.timeout(GEDULD_MS),
  })
  const { routes } = (await antwort.json()) as { routes: { geometry: { coordinates: Stelle[] } }[] }
  const linie = routes[0]?.geometry.coordinates.map(([lon, lat]): Stelle => [lat, lon])
  if (!linie?.length) throw new Error(`no way, status ${antwort.status}`)
  return linie
}
