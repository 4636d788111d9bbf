import type { Erlebnis } from '../../../src/experiences/typen'
import { modusFuerRaum } from '../../../src/map/ansicht/striche'
import type { Punkt } from '../../../src/map/typen'
import { luftlinie } from '../../map/ort'
import type { Eines } from '../typen'

interface Ort extends Punkt {
  name: string
  etappe: number
  nacht: boolean
}

/** The places of a tour that lie somewhere known, from the meeting point on. */
export function orteVon({ treffpunkt: name, punkt, genau, zwischenhalte = [] }: Eines): Ort[] {
  return [
    ...(genau && punkt ? [{ name, lat: punkt[0], lon: punkt[1], etappe: 1, nacht: false }] : []),
    ...zwischenhalte.flatMap(({ name, lat, lon, etappe, typ }) =>
      typeof lat === 'number' && typeof lon === 'number'
        ? [{ name, lat, lon, etappe, nacht: typ === 'nacht' }]
        : [],
    ),
  ]
}

/** Only some rooms say how one is on the way: those who swim down a river don't come by motorcycle. */
const fahrart = (raum: string) => {
  const modus = modusFuerRaum(raum)
  return modus === 'strasse' && raum !== 'toeff' ? undefined : modus
}

const rund = (km: number): number => Math.round(km * 10) / 10

/** A tour in figures. Nothing here knows its ways: the line joins its places. */
export function routeVon(eines: Eines): Erlebnis['route'] {
  const orte = orteVon(eines)
  if (eines.art !== 'tour' || !orte.length) return undefined
  const strecken = orte.slice(1).map((ort, i) => ({ ...ort, km: luftlinie(orte[i] ?? ort, ort) }))
  const tage = [...new Set(strecken.map(({ etappe }) => etappe))]
  const km = (von: typeof strecken) => rund(von.reduce((summe, { km }) => summe + km, 0))
  return {
    voll: strecken.length > 0 && strecken.length === eines.zwischenhalte?.length,
    modus: fahrart(eines.raum),
    luftlinie: strecken.length > 0,
    ...(strecken.length && { km: km(strecken) }),
    etappen:
      tage.length > 1
        ? tage.map((nr) => {
            const an = strecken.filter(({ etappe }) => etappe === nr)
            return { nr, km: km(an), nacht: an.find(({ nacht }) => nacht)?.name }
          })
        : [],
  }
}

/** The line as places so close together that nothing beside it is missed. */
export function entlang(orte: readonly Punkt[], schrittKm = 1): Punkt[] {
  return orte.flatMap((ort, i) => {
    const ziel = orte[i + 1]
    if (!ziel) return [ort]
    const n = Math.min(200, Math.max(1, Math.ceil(luftlinie(ort, ziel) / schrittKm)))
    return Array.from({ length: n }, (_, k) => ({
      lat: ort.lat + ((ziel.lat - ort.lat) * k) / n,
      lon: ort.lon + ((ziel.lon - ort.lon) * k) / n,
    }))
  })
}
