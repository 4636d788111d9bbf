import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import type { EinstiegStand } from '../typen'

type Aktion = 'erledigt' | 'spaeter' | 'wieder'

/** Where a new member stands on their way in, and what they say of it. Each call answers the new state. */
export function useEinstieg(an = true) {
  const { daten, ersetzen } = useDaten<EinstiegStand>(an ? '/me/einstieg' : null)
  const { tu, laeuft, fehler } = useTun()

  const sagen = (was: 'wahl' | 'schritt', body: object) =>
    tu(async () => {
      const neu = await api<EinstiegStand>(pfad`/me/einstieg/${was}`, 'POST', body)
      await ersetzen(() => neu)
      return neu
    })

  return {
    stand: daten ?? null,
    waehlen: (wahl: string) => sagen('wahl', { wahl }),
    melden: (schritt: string, aktion: Aktion) => sagen('schritt', { schritt, aktion }),
    laeuft,
    fehler,
  }
}
