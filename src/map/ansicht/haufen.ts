import { gruppiert } from '@/shell/gruppiert'
import type { Punkt } from '../typen'
import { weltPx } from './projektion'

/** What lies so close together that it becomes one pin, at the mean of its members. */
export interface Haufen<T> extends Punkt {
  glieder: T[]
}

export function haufen<T extends Punkt>(punkte: readonly T[], z: number, zelle = 56): Haufen<T>[] {
  const zellen = gruppiert(punkte, ({ lat, lon }) => {
    const { x, y } = weltPx(lat, lon, Math.round(z))
    return `${Math.floor(x / zelle)} ${Math.floor(y / zelle)}`
  })
  return [...zellen.values()].map((glieder) => ({
    lat: mittel(glieder.map(({ lat }) => lat)),
    lon: mittel(glieder.map(({ lon }) => lon)),
    glieder,
  }))
}

const mittel = (zahlen: readonly number[]): number =>
  zahlen.reduce((summe, zahl) => summe + zahl, 0) / zahlen.length
