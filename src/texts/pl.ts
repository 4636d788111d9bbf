import type { Uebersetzung } from './de'

export const pl: Uebersetzung = {}
