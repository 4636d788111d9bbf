import { eintrag } from '../../src/shell/eintrag'
import { blockiert } from '../chats/chat'
import { darfSehen } from '../experiences/sichtbar'
import type { Ereignis } from '../experiences/typen'
import { type NurLesbar, nurLesen } from '../lager/beobachten'
import { verzeichnis } from '../lager/verzeichnis'
import type { Zustand } from '../zustand'
import type { Anfrage, Buchung } from './typen'

/** Whether the member takes part in an experience that they may still see. */
export function dabeiBei(zustand: Zustand, wer: string, id?: string): NurLesbar<Ereignis> | undefined {
  const eines = eintrag(nurLesen(zustand.experiences.erlebnisse), id)
  if (!eines || !darfSehen(zustand, wer, eines)) return undefined
  return eines.gastgeber === wer || eines.leute[wer]?.stand === 'dabei' ? eines : undefined
}

type Vorgang = Anfrage | Buchung

export const eigeneBuchungen = verzeichnis<Buchung>(({ von }) => von)
export const eigeneAnfragen = verzeichnis<Anfrage>(({ von }) => von)

/** Finds what a member has booked or asked for, and what others have for an experience of theirs. */
function zuordnung<V extends Vorgang>(je: ReturnType<typeof verzeichnis<V>>) {
  const jeErlebnis = verzeichnis<V>((eine) => (eine as Vorgang).erlebnis)
  return (zustand: Zustand, tabelle: Record<string, V>, wer: string): [string, NurLesbar<V>][] => [
    ...je(tabelle, wer),
    ...Object.keys(nurLesen(zustand.experiences.erlebnisse))
      .filter((id) => dabeiBei(zustand, wer, id))
      .flatMap((id) => jeErlebnis(tabelle, id))
      .filter(([, { von }]) => von !== wer && !blockiert(zustand, wer, von)),
  ]
}

export const buchungenVon = zuordnung(eigeneBuchungen)
export const anfragenVon = zuordnung(eigeneAnfragen)
