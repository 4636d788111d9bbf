import type { ProfilDaten } from '../typen'
import { reiseText, standortText } from './ort'

test.each<[ProfilDaten, string]>([
  [{}, 'Aus'],
  [{ location_enabled: false, radius_km: 25 }, 'Aus'],
  [{ location_enabled: true, radius_km: 25 }, 'Aktiv · 25 km'],
  [{ location_enabled: true, radius_km: 0 }, 'Aktiv · ganzes Land'],
])('the home of %j reads "%s"', (profil, text) => expect(standortText(profil)).toBe(text))

test.each<[ProfilDaten, string]>([
  [{ travel_from: '2026-10-03' }, 'Aus'],
  [{ travel_city: 'Paris' }, 'Paris · Aktiv'],
  [{ travel_city: 'Paris', travel_from: '2026-10-05' }, 'Paris · Aktiv'],
  [{ travel_city: 'Paris', travel_from: '2026-10-06' }, 'Paris · Geplant'],
  [{ travel_city: 'Paris', travel_to: '2026-10-04' }, 'Paris → 2026-10-04 · Vorbei'],
])('the trip of %j reads "%s"', (profil, text) => expect(reiseText(profil, '2026-10-05')).toBe(text))
