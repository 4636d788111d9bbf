import type { Zustand } from '../../zustand'
import { meinProfil } from '../meinProfil'

/** Where others read that a member lives: their town, else their region. */
export function wohnort(zustand: Zustand, wer: string): string | undefined {
  const { standort, angaben } = meinProfil(zustand, wer)
  return standort?.wo?.stadt ?? angaben.region ?? undefined
}
