import { aufPunkt } from '../../src/map/ansicht/ansicht'
import { kacheln } from '../../src/map/ansicht/kacheln'
import { KACHEL } from '../../src/map/ansicht/projektion'
import type { Punkt } from '../../src/map/typen'
import marke from '../../src/shell/marke.json'
import { FARBEN } from './landkarte/farben'
import { kartenbild } from './landkarte/kartenbild'

const SEITE = 600

/** Some twenty kilometres; a service's streets can be read a little nearer. */
const NAH = { eigene: 11, dienst: 14 }

/** A map with a place in its middle. */
export function ortsbild(ort: Punkt): string {
  const dienst = process.env.KACHELN !== undefined
  const ansicht = aufPunkt(ort, dienst ? NAH.dienst : NAH.eigene, SEITE, SEITE)
  const bilder = () =>
    kacheln(ansicht).map(
      ({ z, x, y, links, oben }) =>
        `<image href="/karte/kachel/${z}/${x}/${y}.png" x="${links}" y="${oben}" width="${KACHEL}" height="${KACHEL}"/>`,
    )
  const mitte = SEITE / 2
  return `<svg viewBox="0 0 ${SEITE} ${SEITE}" role="img">${dienst ? bilder().join('') : kartenbild(FARBEN.dunkel, ansicht)}
<circle cx="${mitte}" cy="${mitte}" r="22" fill="${marke.korall}" opacity=".3"/><circle cx="${mitte}" cy="${mitte}" r="9" fill="${marke.korall}" stroke="#fff" stroke-width="3"/></svg>`
}
