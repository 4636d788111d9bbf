import type { Tourweg } from '../../../src/experiences/typen'
import { modusFuerRaum } from '../../../src/map/ansicht/striche'
import type { Punkt } from '../../../src/map/typen'
import { luftlinie } from '../../map/ort'
import { laeuft } from '../sichtbar'
import { istDabei } from '../teilnehmen'
import type { Eines } from '../typen'

interface Ort extends Punkt {
  name: string
  /** Its number among the stops, 0 where they meet. */
  nr: number
  etappe: number
  nacht: boolean
}

/** The places of a tour that lie somewhere known, from the meeting point on. */
export function orteVon({ treffpunkt: name, punkt, genau, imOrt, zwischenhalte = [] }: Eines): Ort[] {
  return [
    ...((genau || imOrt) && punkt
      ? [{ nr: 0, name, lat: punkt[0], lon: punkt[1], etappe: 1, nacht: false }]
      : []),
    ...zwischenhalte.flatMap(({ nr, name, lat, lon, etappe, typ }) =>
      typeof lat === 'number' && typeof lon === 'number'
        ? [{ nr, name, lat, lon, etappe, nacht: typ === 'nacht' }]
        : [],
    ),
  ]
}

/** Without any place known, those on the way are on it alone. */
export const hatKarte = (ich: string, eines: Eines): boolean =>
  eines.art === 'tour' && (orteVon(eines).length > 0 || (laeuft(eines) && istDabei(eines, ich)))

/** Only some rooms say how one is on the way: those who swim down a river don't come by motorcycle. */
const fahrart = (raum: string) => {
  const modus = modusFuerRaum(raum)
  return modus === 'strasse' && raum !== 'toeff' ? undefined : modus
}

const rund = (km: number): number => Math.round(km * 10) / 10

/** A tour in figures, as far as all its places are known. Nothing here knows its ways: the line joins them. */
export function routeVon(eines: Eines): Tourweg {
  const orte = orteVon(eines)
  const strecken = orte.slice(1).map((ort, i) => ({ ...ort, km: luftlinie(orte[i] ?? ort, ort) }))
  const tage = [...new Set(strecken.map(({ etappe }) => etappe))]
  const km = (von: typeof strecken) => rund(von.reduce((summe, { km }) => summe + km, 0))
  const voll = strecken.length > 0 && strecken.length === eines.zwischenhalte?.length
  return {
    voll,
    modus: fahrart(eines.raum),
    luftlinie: strecken.length > 0,
    ...(voll && { km: km(strecken) }),
    etappen:
      voll && tage.length > 1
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
