import type { ProfilDaten } from '../typen'
import { reiseLage, reiseZiel, standortText } from './ort'

test.each<[ProfilDaten, string]>([
  [{}, 'Aus'],
  [{ location_enabled: false, radius_km: 25 }, 'Aus'],
  [{ location_enabled: true, radius_km: 25 }, 'Aktiv · 25 km'],
  [{ location_enabled: true, radius_km: 0 }, 'Aktiv · ganzes Land'],
])('the home of %j reads "%s"', (profil, text) => expect(standortText(profil)).toBe(text))

test.each<[ProfilDaten, string, string]>([
  [{ travel_from: '2026-10-03', travel_to: '2026-10-09' }, '', 'Aus'],
  [{ travel_city: 'Paris' }, 'Paris', 'Aktiv'],
  [
    { travel_city: 'Paris', travel_from: '2026-10-05', travel_to: '2026-10-05' },
    'Paris → 2026-10-05',
    'Aktiv',
  ],
  [{ travel_city: 'Paris', travel_from: '2026-10-06' }, 'Paris', 'Geplant'],
  [{ travel_city: 'Paris', travel_to: '2026-10-04' }, 'Paris → 2026-10-04', 'Vorbei'],
])('the trip of %j reads "%s", "%s"', (profil, ziel, lage) => {
  expect([reiseZiel(profil), reiseLage(profil, '2026-10-05')]).toEqual([ziel, lage])
})
