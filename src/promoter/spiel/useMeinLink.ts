import { useDaten } from '@/shell/daten/useDaten'
import type { MeinLink } from './typen'

/** The member's share link; null while there is none to show. */
export const useMeinLink = (): MeinLink | null => useDaten<MeinLink>('/virus/mein-link').daten ?? null
