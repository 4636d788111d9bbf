import { nurLesen } from '../lager/beobachten'
import type { Zustand } from '../zustand'
import { fuerMitgliedAufgeben } from './aufgeben'

export function partnerFaellig(zustand: Zustand): void {
  for (const { id, konto } of Object.values(nurLesen(zustand.mitglieder))) {
    if (konto.deletion_at) fuerMitgliedAufgeben(zustand, id)
  }
}
