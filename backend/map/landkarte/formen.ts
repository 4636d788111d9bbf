import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { GeoJSONVT, type GeoJSONVTTile } from '@maplibre/geojson-vt'
import { feature, mesh } from 'topojson-client'
import type { GeometryCollection, Topology } from 'topojson-specification'
import { namenPunkte } from './namen'

type Gebiete = 'country' | 'cantons' | 'municipalities' | 'lakes'

/** What the map is made of, from the ground up. */
export type Form = 'land' | 'gemeinden' | 'kantone' | 'seen' | 'namen'

/** Whom the shapes and names are from. */
export const QUELLE = '© swisstopo, BFS, GeoNames'

/** Beyond it a vector map enlarges the last tile. */
export const TIEFSTE = 15

let index: Record<Form, GeoJSONVT> | undefined

// Made when somebody first looks at a map: most starts need none.
function formen(): Record<Form, GeoJSONVT> {
  if (index) return index
  const schweiz: Topology<Record<Gebiete, GeometryCollection>> = JSON.parse(
    readFileSync(join(__dirname, 'schweiz.topojson'), 'utf8'),
  )
  const flaechen = (was: Gebiete) => feature(schweiz, schweiz.objects[was])
  // Neighbours share a border: it is drawn once.
  const grenzen = (was: Gebiete) => mesh(schweiz, schweiz.objects[was])
  const schneiden = (was: GeoJSON.GeoJSON) => new GeoJSONVT(was, { maxZoom: TIEFSTE, buffer: 64 })
  index = {
    land: schneiden(flaechen('country')),
    gemeinden: schneiden({ type: 'Feature', properties: {}, geometry: grenzen('municipalities') }),
    kantone: schneiden({ type: 'Feature', properties: {}, geometry: grenzen('cantons') }),
    seen: schneiden(flaechen('lakes')),
    namen: schneiden(namenPunkte()),
  }
  return index
}

/** What lies on a tile; nothing where the world has only its ground. */
export const aufKachel = (form: Form, z: number, x: number, y: number): GeoJSONVTTile =>
  formen()[form].getTile(z, x, y) ?? { features: [] }
