import type { Uebersetzung } from './de'

export const it: Uebersetzung = {}
