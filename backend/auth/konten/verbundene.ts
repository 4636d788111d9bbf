import { nurLesen } from '../../lager/beobachten'
import type { Zustand } from '../../zustand'

/** All accounts of the person behind this one, the private one first. */
export function verbundene({ konten }: Zustand, wer: string): string[] {
  const privat = konten.firmen[wer]?.von ?? wer
  const firmen = Object.entries(nurLesen(konten.firmen)).filter(([, { von }]) => von === privat)
  return [privat, ...firmen.map(([id]) => id)]
}
