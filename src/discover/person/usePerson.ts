import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { apiOder } from '@/shell/daten/apiOder'
import { pfad } from '@/shell/daten/pfad'
import type { FuerDich, Vorschlag } from '../typen'

/** Whose details are open; whoever is not at hand is fetched. */
export function usePerson(bekannte: readonly Vorschlag[]) {
  const [person, setPerson] = useState<Vorschlag>()
  return {
    person,
    /** Answers whether they can be looked at. */
    async oeffnen(id: string): Promise<boolean> {
      const eine = bekannte.find(({ user_id }) => user_id === id) ?? (await holen(id))
      if (eine) setPerson(eine)
      return eine !== undefined
    },
    zu: () => setPerson(undefined),
  }
}

/** Where the back end gives nobody by themselves, they may still be among today's picks. */
const holen = (id: string) =>
  apiOder<Vorschlag | undefined>(pfad`/me/fuer-dich/${id}`, async () =>
    (await api<FuerDich>('/me/fuer-dich')).vorschlaege?.find(({ user_id }) => user_id === id),
  )
