import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import type { ProfilDaten } from '../typen'

export const UMKREISE = [5, 10, 25, 50, 100, 250, 0]
export const REISE_UMKREISE = [10, 25, 50, 100]

export const umkreisText = (km: number): string => (km ? kmText(km) : t('profil.ganzes_land', 'ganzes Land'))

/** The radius that goes along with a new place: 0, the whole country, is one too. */
export const umkreisVon = ({ radius_km = 50 }: ProfilDaten): number => radius_km

/** "Aktiv · 25 km" */
export const standortText = ({ location_enabled, radius_km = 0 }: ProfilDaten): string =>
  location_enabled ? `${t('app.aktiv', 'Aktiv')} · ${umkreisText(radius_km)}` : t('app.aus', 'Aus')

/** "Paris → 2026-10-10" */
export const reiseZiel = ({ travel_city, travel_to }: ProfilDaten): string =>
  [travel_city, travel_city && travel_to].filter(Boolean).join(' → ')

/** Whether it still lies ahead; the days are the device's, as they are where the member is. */
export function reiseLage({ travel_city, travel_from, travel_to }: ProfilDaten, heute: string): string {
  if (!travel_city) return t('app.aus', 'Aus')
  if (travel_from && travel_from > heute) return t('app.geplant', 'Geplant')
  return travel_to && travel_to < heute ? t('app.vorbei', 'Vorbei') : t('app.aktiv', 'Aktiv')
}
