import type { Uebersetzung } from './de'

export const en: Uebersetzung = {}
