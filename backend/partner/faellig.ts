import { geht } from '../friends/zeigen'
import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { fuerMitgliedAufgeben } from './aufgeben'

export function partnerFaellig(zustand: Zustand): void {
  for (const id of Object.keys(nurLesen(zustand.mitglieder))) {
    if (geht(zustand, id)) fuerMitgliedAufgeben(zustand, id)
  }
}
