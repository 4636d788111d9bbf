import type { Uebersetzung } from './de'

export const ru: Uebersetzung = {}
