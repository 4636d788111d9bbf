import { weltPx } from '../../../src/map/ansicht/projektion'
import { PLAETZE } from '../../profile/ort/orte'

interface Ortsname {
  text: string
  lat: number
  lon: number
  /** The level from which on there is room for it. */
  ab: number
}

const ERSTE = 3
const LETZTE = 13

/** Air around a name, so that the map stays calm. */
const LUFT = { x: 14, y: 12 }

export const schriftgroesse = (ab: number): number => (ab <= 7 ? 14 : ab <= 9 ? 12 : 11)

let alle: Ortsname[] | undefined

/**
 * The places' names, the larger towns first. What has room on one level has it on all that follow, so that no name goes
 * as one comes near.
 */
export function ortsnamen(): Ortsname[] {
  if (alle) return alle
  const gesetzt: Ortsname[] = []
  let wartend = PLAETZE.map(({ namen: [text = ''], lat, lon }) => ({ text, lat, lon }))
  for (let z = ERSTE; z <= LETZTE; z++) {
    const belegt = gesetzt.map((name) => kasten(name, z))
    wartend = wartend.filter((platz) => {
      const name = { ...platz, ab: z }
      const eigener = kasten(name, z)
      if (z < LETZTE && belegt.some((anderer) => beruehrt(anderer, eigener))) return true
      belegt.push(eigener)
      gesetzt.push(name)
      return false
    })
  }
  alle = gesetzt
  return alle
}

interface Kasten {
  x: number
  y: number
  breite: number
  hoehe: number
}

/** The room of a name on a level, around the place itself. */
function kasten({ text, lat, lon, ab }: Ortsname, z: number): Kasten {
  const groesse = schriftgroesse(ab)
  return { ...weltPx(lat, lon, z), breite: text.length * groesse * 0.58 + LUFT.x, hoehe: groesse + LUFT.y }
}

const beruehrt = (a: Kasten, b: Kasten): boolean =>
  Math.abs(a.x - b.x) * 2 < a.breite + b.breite && Math.abs(a.y - b.y) * 2 < a.hoehe + b.hoehe

export const namenPunkte = (): GeoJSON.FeatureCollection => ({
  type: 'FeatureCollection',
  features: ortsnamen().map(({ text, lat, lon, ab }) => ({
    type: 'Feature',
    properties: { name: text, ab },
    geometry: { type: 'Point', coordinates: [lon, lat] },
  })),
})
