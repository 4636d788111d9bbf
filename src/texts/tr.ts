import type { Uebersetzung } from './de'

export const tr: Uebersetzung = {}
