import type { StyleSpecification } from 'maplibre-gl'
import type { Farben } from './farben'
import { TIEFSTE } from './formen'

/** The layer below which the app puts pictures and clouds: names stay readable above them. */
const NAMEN = 'strassen_namen'

const fuellung = (id: string, farbe: string) =>
  ({ id, type: 'fill', source: 'velun', 'source-layer': id, paint: { 'fill-color': farbe } }) as const

const linie = (id: string, farbe: string, breite: number, minzoom = 0) =>
  ({
    id,
    type: 'line',
    source: 'velun',
    'source-layer': id,
    minzoom,
    paint: { 'line-color': farbe, 'line-width': breite },
  }) as const

const SCHRIFT = 'Velun'

/** How a vector map draws our shapes. A renderer counts levels in tiles of 512 pixels: its 6 is our 7. */
export const formenStil = (farben: Farben, wurzel: string): StyleSpecification => ({
  version: 8,
  // Browsers have a font for the names; on phones they would be missing.
  'font-faces': { [SCHRIFT]: `${wurzel}/karte/vektor/namen.ttf` },
  // Where a sign is missing in it, phones ask here; without an answer they would leave out all names of the tile.
  glyphs: `${wurzel}/karte/vektor/zeichen/{fontstack}/{range}.pbf`,
  sources: {
    velun: { type: 'vector', tiles: [`${wurzel}/karte/vektor/{z}/{x}/{y}.pbf`], maxzoom: TIEFSTE - 1 },
  },
  layers: [
    { id: 'grund', type: 'background', paint: { 'background-color': farben.grund } },
    fuellung('land', farben.land),
    linie('gemeinden', farben.gemeinde, 1, 8),
    linie('kantone', farben.kanton, 1),
    fuellung('seen', farben.see),
    {
      id: NAMEN,
      type: 'symbol',
      source: 'velun',
      'source-layer': 'namen',
      // By the step of the moment: a tile also holds those of the next one.
      filter: ['<=', ['get', 'ab'], ['+', ['zoom'], 1.5]],
      layout: {
        'text-field': ['get', 'name'],
        'text-font': [SCHRIFT],
        'text-size': ['step', ['get', 'ab'], 14, 8, 12, 10, 11],
        'symbol-sort-key': ['get', 'ab'],
      },
      paint: { 'text-color': farben.name, 'text-halo-color': farben.hof, 'text-halo-width': 1.4 },
    },
  ],
})

/** The same around the tiles of a service, which have names of their own. */
export const dienstStil = (wurzel: string): StyleSpecification => ({
  version: 8,
  sources: {
    velun: {
      type: 'raster',
      tiles: [`${wurzel}/karte/kachel/{z}/{x}/{y}.png`],
      tileSize: 256,
      maxzoom: 18,
    },
  },
  layers: [
    { id: 'velun', type: 'raster', source: 'velun' },
    { id: NAMEN, type: 'background', layout: { visibility: 'none' } },
  ],
})
