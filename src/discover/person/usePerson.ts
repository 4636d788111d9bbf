import { useState } from 'react'
import type { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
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
const holen = (id: string): Promise<Vorschlag | undefined> =>
  api<Vorschlag>(pfad`/me/fuer-dich/${id}`).catch(async (grund: ApiFehler) => {
    if (grund.status !== 404) throw grund
    const { vorschlaege } = await api<FuerDich>('/me/fuer-dich')
    return vorschlaege?.find(({ user_id }) => user_id === id)
  })
