import { mitLeerem } from '@/shell/daten/mitLeerem'
import type { KartenDaten } from './typen'

/** The map's record as screens have it: what the back end has left out is empty. */
export type GanzeKarte = ReturnType<typeof ganz>

export const ganz = (karte: KartenDaten) => mitLeerem(karte, { auf_karte: [], auswahl: [], freunde: [] })
