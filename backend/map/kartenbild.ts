import type { Punkt } from '../../src/map/typen'
import { luftlinie } from './ort'
import { REGIONSORTE } from './regionsorte'

const SEITE = 600
const RAND = 10
const KM_JE_GRAD = 111.2

/** A plain map: the place in the middle, rings for the distance, and the towns around it. */
export function kartenbild(ort: Punkt): string {
  const staedte = Object.entries(REGIONSORTE)
    .map(([name, punkt]) => ({ name, punkt, km: luftlinie(ort, punkt) }))
    .sort((a, b) => a.km - b.km)
    .slice(0, 5)
  // As far as the third town, so that there is something to go by; abroad there may be none.
  const weite = Math.min(80, Math.max(8, (staedte[2]?.km ?? 20) * 1.2))
  const jeKm = SEITE / 2 / weite
  const mitte = SEITE / 2
  const ringe = [0.33, 0.66, 1].map(
    (
      anteil,
    ) => `<circle cx="${mitte}" cy="${mitte}" r="${(mitte * anteil).toFixed()}" fill="none" stroke="#4a3356"/>
<text x="${mitte + 6}" y="${(mitte - mitte * anteil + 18).toFixed()}" fill="#b9a6c2" font-size="14">${Math.round(weite * anteil)} km</text>`,
  )
  const punkte = staedte.flatMap(({ name, punkt }) => {
    const x = mitte + (punkt.lon - ort.lon) * KM_JE_GRAD * Math.cos((ort.lat * Math.PI) / 180) * jeKm
    const y = mitte - (punkt.lat - ort.lat) * KM_JE_GRAD * jeKm
    if (Math.min(x, y, SEITE - x, SEITE - y) < RAND) return []
    // Towards the middle there is room for the name.
    const rechts = x > mitte + RAND
    return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="5" fill="#b9a6c2"/>
<text x="${(x + (rechts ? -10 : 10)).toFixed()}" y="${(y + 5).toFixed()}" fill="#f6ecf2" font-size="16"${rechts ? ' text-anchor="end"' : ''}>${name}</text>`
  })
  return `<svg viewBox="0 0 ${SEITE} ${SEITE}" font-family="system-ui" role="img">
<rect width="${SEITE}" height="${SEITE}" fill="#2a1834"/>${ringe.join('')}${punkte.join('')}
<circle cx="${mitte}" cy="${mitte}" r="22" fill="#ff4f7a" opacity=".3"/><circle cx="${mitte}" cy="${mitte}" r="9" fill="#ff4f7a" stroke="#fff" stroke-width="3"/></svg>`
}
