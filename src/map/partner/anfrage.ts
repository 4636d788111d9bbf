import type { Grenzen } from '../ansicht/ansicht'
import type { Punkt } from '../typen'

/** What the member wants to see: all, some sectors, or a category of one. */
export interface Filter {
  sparten: readonly string[]
  kategorie: string
}

export const ALLE: Filter = { sparten: [], kategorie: '' }

/** The call for what lies in this stretch of the map. */
export function kartenWeg({ w, s, e, n }: Grenzen, { sparten, kategorie }: Filter): string {
  const teile = [`bbox=${[w, s, e, n].map((grad) => grad.toFixed(4)).join(',')}`, 'limit=1000']
  if (sparten.length) teile.push(`sparte=${sparten.map(encodeURIComponent).join(',')}`)
  if (kategorie) teile.push(`kategorie=${encodeURIComponent(kategorie)}`)
  return `/partner/karte?${teile.join('&')}`
}

const ERDE_KM = 12_742

/** As the crow flies. */
export function kmZwischen(p: Punkt, b: Punkt): number {
  const r = Math.PI / 180
  const hoch = Math.sin(((b.lat - p.lat) * r) / 2) ** 2
  const quer = Math.sin(((b.lon - p.lon) * r) / 2) ** 2
  return ERDE_KM * Math.asin(Math.sqrt(hoch + Math.cos(p.lat * r) * Math.cos(b.lat * r) * quer))
}
