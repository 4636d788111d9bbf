import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import type { EinstiegStand } from '../typen'

type Aktion = 'erledigt' | 'spaeter' | 'wieder'

const WEITER_MS = 60_000

const lesen = (stand: EinstiegStand): EinstiegStand => mitLeerem(stand, { schritte: [] })

/** Where a new member stands on their way in, and what they say of it. Each call answers the new state. */
export function useEinstieg(an = true) {
  const { daten, ersetzen } = useDaten<EinstiegStand>(an ? '/me/einstieg' : null, {
    lesen,
    // Their next step is done on the website, or by the team.
    alle: (stand) => (stand?.promoter_blatt && !stand.fertig ? WEITER_MS : undefined),
  })
  const { tu, laeuft, fehler } = useTun()

  const sagen = (was: 'wahl' | 'schritt', body: object) =>
    tu(async () => {
      const neu = lesen(await api<EinstiegStand>(pfad`/me/einstieg/${was}`, 'POST', body))
      await ersetzen(() => neu)
      return neu
    })

  return {
    stand: daten ?? null,
    waehlen: (wahl: string) => sagen('wahl', { wahl }),
    ersetzen: (neu: EinstiegStand) => ersetzen(() => neu),
    melden: (schritt: string, aktion: Aktion) => sagen('schritt', { schritt, aktion }),
    laeuft,
    fehler,
  }
}
