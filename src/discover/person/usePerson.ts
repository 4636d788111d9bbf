import { useState } from 'react'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { Vorschlag } from '../typen'

/** Whose details are open; whoever is not at hand is fetched. */
export function usePerson(bekannte: readonly Vorschlag[]) {
  const [offen, setOffen] = useState<{ id: string; k?: Vorschlag }>()
  const geholt = useDaten<Vorschlag>(offen && !offen.k ? pfad`/me/fuer-dich/${offen.id}` : null)
  return {
    person: offen?.k ?? (offen && geholt.daten),
    fehler: offen ? geholt.fehler : '',
    oeffnen: (id: string) => setOffen({ id, k: bekannte.find(({ user_id }) => user_id === id) }),
    zu: () => setOffen(undefined),
  }
}
