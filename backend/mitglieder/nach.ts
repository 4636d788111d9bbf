import type { NurLesbar } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import type { Mitglied } from '../mitglied'
import type { Zustand } from '../zustand'

/** Finds members by something that they have in common, or one by what is theirs alone. */
export function mitgliederNach(gemeinsam: (mitglied: NurLesbar<Mitglied>) => string | undefined) {
  const nach = verzeichnis(gemeinsam)
  return ({ mitglieder }: Pick<Zustand, 'mitglieder'>, was: string): Mitglied[] =>
    nach(mitglieder, was).flatMap(([id]) => mitglieder[id] ?? [])
}
