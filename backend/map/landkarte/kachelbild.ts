import sharp, { type Sharp } from 'sharp'
import { KACHEL, weltPx } from '../../../src/map/ansicht/projektion'
import type { Farben } from './farben'
import { aufKachel, type Form } from './formen'
import { ortsnamen, schriftgroesse } from './namen'

/** The grid on which shapes lie within a tile. */
const RASTER = 4096

/** A tile as a picture, for maps that draw no shapes themselves. */
export function kachelbild(farben: Farben, z: number, x: number, y: number, namen: boolean): Sharp {
  const flaeche = (form: Form, farbe: string) => `<path d="${pfade(form, z, x, y)}" fill="${farbe}"/>`
  const linie = (form: Form, farbe: string) =>
    `<path d="${pfade(form, z, x, y)}" fill="none" stroke="${farbe}" stroke-width="${RASTER / KACHEL}"/>`
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${KACHEL}" height="${KACHEL}">
<rect width="${KACHEL}" height="${KACHEL}" fill="${farben.grund}"/>
<g transform="scale(${KACHEL / RASTER})" fill-rule="evenodd">
${flaeche('land', farben.land)}${z > 8 ? linie('gemeinden', farben.gemeinde) : ''}${linie('kantone', farben.kanton)}${flaeche('seen', farben.see)}
</g>${namen ? beschriften(farben, z, x, y) : ''}</svg>`
  return sharp(Buffer.from(svg))
}

function pfade(form: Form, z: number, x: number, y: number): string {
  return aufKachel(form, z, x, y)
    .features.flatMap(({ type, geometry }) =>
      type === 1 ? [] : geometry.map((punkte) => `M${punkte.join(' ')}${type === 3 ? 'Z' : ''}`),
    )
    .join('')
}

/** Also names of places on the tiles around: each tile shows its piece of them. */
function beschriften(farben: Farben, z: number, x: number, y: number): string {
  return ortsnamen()
    .flatMap(({ text, lat, lon, ab }) => {
      if (ab > z) return []
      const px = weltPx(lat, lon, z)
      const [links, oben] = [px.x - x * KACHEL, px.y - y * KACHEL]
      if (Math.abs(links - KACHEL / 2) > KACHEL || Math.abs(oben - KACHEL / 2) > KACHEL) return []
      const groesse = schriftgroesse(ab)
      const stelle = `x="${links.toFixed(1)}" y="${(oben + groesse / 3).toFixed(1)}" font-size="${groesse}"`
      const wort = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
      return [
        `<text ${stelle} stroke="${farben.hof}" stroke-width="3" stroke-linejoin="round">${wort}</text><text ${stelle} fill="${farben.name}">${wort}</text>`,
      ]
    })
    .reduce((alles, wort) => alles + wort, '<g font-family="sans-serif" text-anchor="middle">')
    .concat('</g>')
}
