import { useState } from 'react'
import type { Erlebnis } from '@/experiences/typen'
import type { Antwortart, Vorschlag } from '../typen'

/** The one answer that can be taken back: the latest, to a person or to an event. */
export type Zuletzt =
  { person: Vorschlag; event?: undefined } | { event: Erlebnis; art: Antwortart; person?: undefined }

const idVon = ({ person, event }: Zuletzt) => person?.user_id ?? event?.id

export function useLetztes() {
  const [zuletzt, merken] = useState<Zuletzt>()
  return {
    zuletzt,
    merken: (neu: Zuletzt) => merken(neu),
    /** A later answer stays. */
    vergessen: (id: string) => merken((bisher) => (bisher && idVon(bisher) === id ? undefined : bisher)),
  }
}

export type Letztes = ReturnType<typeof useLetztes>
