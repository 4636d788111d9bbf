import { lesen, schreiben } from '@/platform/speicher/speicher'
import type { Me } from '../typen'

export type Ansicht = 'kunde' | 'promoter'

const SCHLUESSEL = 'velun_ansicht'

/** The view in which the member last chose to start. */
export const ansichtLesen = async (): Promise<Ansicht> =>
  (await lesen(SCHLUESSEL).catch(() => null)) === 'promoter' ? 'promoter' : 'kunde'

export const ansichtSetzen = async (ansicht: Ansicht): Promise<void> =>
  schreiben(SCHLUESSEL, ansicht).catch(() => undefined)

export const promoterReiter = (me: Me | null): boolean =>
  Boolean(me?.promoter_aktiv && !me.promoter_pausiert && !me.nur_promoter)
