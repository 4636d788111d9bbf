import { aufKarte, type KartenAnsicht } from '../../../src/map/ansicht/ansicht'
import { kacheln } from '../../../src/map/ansicht/kacheln'
import { KACHEL } from '../../../src/map/ansicht/projektion'
import type { Farben } from './farben'
import { aufKachel, type Form } from './formen'
import { ortsnamen, schriftgroesse } from './namen'

/** The grid on which shapes lie within a tile. */
const RASTER = 4096

/** What a view shows, as the inside of an SVG of its size. */
export function kartenbild(farben: Farben, ansicht: KartenAnsicht, mitNamen = true): string {
  const { z, breite, hoehe } = ansicht
  const ebene = (form: Form, stil: string) =>
    kacheln(ansicht)
      .map(
        ({ x, y, links, oben }) =>
          `<path transform="translate(${links} ${oben}) scale(${KACHEL / RASTER})" d="${pfade(form, z, x, y)}" ${stil}/>`,
      )
      .join('')
  const linie = (farbe: string) => `fill="none" stroke="${farbe}" stroke-width="${RASTER / KACHEL}"`
  return [
    `<rect width="${breite}" height="${hoehe}" fill="${farben.grund}"/>`,
    ebene('land', `fill="${farben.land}" fill-rule="evenodd"`),
    z > 8 ? ebene('gemeinden', linie(farben.gemeinde)) : '',
    ebene('kantone', linie(farben.kanton)),
    ebene('seen', `fill="${farben.see}" fill-rule="evenodd"`),
    mitNamen ? beschriften(farben, ansicht) : '',
  ].join('')
}

function pfade(form: Form, z: number, x: number, y: number): string {
  return aufKachel(form, z, x, y)
    .features.flatMap(({ type, geometry }) =>
      type === 1 ? [] : geometry.map((punkte) => `M${punkte.join(' ')}${type === 3 ? 'Z' : ''}`),
    )
    .join('')
}

/** Also names of places just beyond the edge: the view has its piece of them. */
function beschriften(farben: Farben, ansicht: KartenAnsicht): string {
  const { z, breite, hoehe } = ansicht
  const namen = ortsnamen().flatMap((name) => {
    if (name.ab > z) return []
    const { x, y } = aufKarte(ansicht, name)
    if (Math.abs(x - breite / 2) > breite / 2 + KACHEL / 2 || Math.abs(y - hoehe / 2) > hoehe / 2 + 20)
      return []
    const groesse = schriftgroesse(name.ab)
    const stelle = `x="${x.toFixed(1)}" y="${(y + groesse / 3).toFixed(1)}" font-size="${groesse}"`
    const wort = name.text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
    return `<text ${stelle} stroke="${farben.hof}" stroke-width="3" stroke-linejoin="round">${wort}</text><text ${stelle} fill="${farben.name}">${wort}</text>`
  })
  return `<g font-family="sans-serif" text-anchor="middle">${namen.join('')}</g>`
}
