import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import type { MeinLink } from './typen'

const lesen = (link: MeinLink | null): MeinLink | null => link && mitLeerem(link, { texte: {} })

/** The member's share link; null while there is none to show. */
export const useMeinLink = (): MeinLink | null => useDaten('/virus/mein-link', { lesen }).daten ?? null
