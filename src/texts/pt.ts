import type { Uebersetzung } from './de'

export const pt: Uebersetzung = {}
