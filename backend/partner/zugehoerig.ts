import { eintrag } from '../../src/shell/eintrag'
import { istDort } from '../experiences/sichtbar'
import type { Ereignis } from '../experiences/typen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import type { Zustand } from '../zustand'
import type { Anfrage, Buchung } from './typen'

/** Whether the member takes part in an experience that they may still see. */
export function dabeiBei(zustand: Zustand, wer: string, id?: string): NurLesbar<Ereignis> | undefined {
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), id)
  return eines && istDort(zustand, wer, eines) ? eines : undefined
}

type Vorgang = Anfrage | Buchung

export const eigeneBuchungen = verzeichnis<Buchung>(({ von }) => von)
export const eigeneAnfragen = verzeichnis<Anfrage>(({ von }) => von)

export const gruppenbuchungen = verzeichnis<Buchung>(({ erlebnis }) => erlebnis)
export const gruppenanfragen = verzeichnis<Anfrage>(({ erlebnis }) => erlebnis)

type Verzeichnis<V extends object> = ReturnType<typeof verzeichnis<V>>

/** Finds what a member has booked or asked for, and what others have for an experience of theirs. */
function zuordnung<V extends Vorgang>(je: Verzeichnis<V>, jeErlebnis: Verzeichnis<V>) {
  return (zustand: Zustand, tabelle: Record<string, V>, wer: string): [string, NurLesbar<V>][] => [
    ...je(tabelle, wer),
    ...Object.keys(nurLesen(zustand.experiences.erlebnisse))
      .filter((id) => dabeiBei(zustand, wer, id))
      .flatMap((id) => jeErlebnis(tabelle, id))
      .filter(([, { von }]) => von !== wer),
  ]
}

export const buchungenVon = zuordnung(eigeneBuchungen, gruppenbuchungen)
export const anfragenVon = zuordnung(eigeneAnfragen, gruppenanfragen)
