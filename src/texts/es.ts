import type { Uebersetzung } from './de'

export const es: Uebersetzung = {}
