import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import type { HeuteWahl } from '../typen'

export const heuteLesen = (antwort: HeuteWahl) => mitLeerem(antwort, { optionen: [], wahl: [] })

/** What the member feels like until midnight. */
export const useHeute = (an = true) => useDaten(an ? '/me/heute' : null, { lesen: heuteLesen })
