import { useState } from 'react'
import type { Erlebnis } from '@/experiences/typen'
import type { Antwortart, Vorschlag } from '../typen'

/** The one answer that can be taken back: the latest, to a person or to an event. */
export type Zuletzt =
  { person: Vorschlag; event?: undefined } | { event: Erlebnis; art: Antwortart; person?: undefined }

const idVon = ({ person, event }: Zuletzt) => person?.user_id ?? event?.id ?? ''

/** An answer has not arrived: the one before it can be taken back again. */
export const ohne = (alle: readonly Zuletzt[], id: string) => alle.filter((eine) => idVon(eine) !== id)

/** An answer can't be taken back any more, nor what came before it; a later one still can. */
export const nach = (alle: readonly Zuletzt[], id: string) =>
  alle.slice(alle.findIndex((eine) => idVon(eine) === id) + 1)

export function useLetztes() {
  const [alle, setAlle] = useState<readonly Zuletzt[]>([])
  return {
    zuletzt: alle.at(-1),
    merken: (neu: Zuletzt) => setAlle((bisher) => [...ohne(bisher, idVon(neu)), neu]),
    gescheitert: (id: string) => setAlle((bisher) => ohne(bisher, id)),
    vergessen: (id: string) => setAlle((bisher) => nach(bisher, id)),
  }
}

export type Letztes = ReturnType<typeof useLetztes>
