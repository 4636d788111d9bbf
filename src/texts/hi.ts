import type { Uebersetzung } from './de'

export const hi: Uebersetzung = {}
