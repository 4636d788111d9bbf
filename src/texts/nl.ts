import type { Uebersetzung } from './de'

export const nl: Uebersetzung = {}
