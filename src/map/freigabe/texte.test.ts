import { serverZeit } from '@/shell/schreibweise/serverZeit'
import { spracheSetzen } from '@/shell/texte'
import type { Freigabemodus } from '@/texts/kennungen/freigabe'
import { statusText } from '../freunde/statusText'
import type { GanzeKarte } from '../ganz'
import type { Bewegung } from '../typen'
import { freigabeKurz, freigabeText } from './freigabeText'

beforeAll(() => spracheSetzen('de'))

const ZUG: Bewegung = { art: 'zug', emoji: '🚆', kmh: 120, vor_min: 5 }

const karte = (modus: Freigabemodus, minuten?: number, bewegung?: Bewegung): GanzeKarte => ({
  auf_karte: [],
  name: 'Lea',
  freigabe: {
    modus,
    bewegung: true,
    bis: minuten === undefined ? undefined : serverZeit(Date.now() + minuten * 60_000),
  },
  ich: { lat: 47, lon: 7, bewegung },
  auswahl: ['mia', 'noah'],
  freunde: [],
  einwilligung: true,
})

test.each([
  [karte('aus'), 'Nicht sichtbar', 'Nicht sichtbar'],
  [karte('geist'), '👻 Geistermodus', '👻 Geistermodus'],
  [karte('alle'), 'Sichtbar für alle Freunde · bis du es ausschaltest', '👥 Alle Freunde · unbefristet'],
  [
    { ...karte('auswahl', 89), auswahl: ['mia'] },
    'Sichtbar für 1 Freund · noch 89 Min.',
    '✅ 1 Freund · noch 89 Min.',
  ],
  [karte('auswahl', 89), 'Sichtbar für 2 Freunde · noch 89 Min.', '✅ 2 Freunde · noch 89 Min.'],
  [karte('alle', 90.4), 'Sichtbar für alle Freunde · noch 2 h', '👥 Alle Freunde · noch 2 h'],
  [
    karte('alle', -5, ZUG),
    'Sichtbar für alle Freunde · noch 1 Min. · 🚆 im Zug · ~120 km/h',
    '👥 Alle Freunde · noch 1 Min.',
  ],
])('what the member reads of their share: %#', (daten, lang, kurz) => {
  expect([freigabeText(daten), freigabeKurz(daten)]).toEqual([lang, kurz])
})

test.each([
  [{ bewegung: ZUG }, '🚆 im Zug · ~120 km/h · vor 5 Min.'],
  [{ bewegung: { ...ZUG, kmh: undefined, vor_min: 1 } }, '🚆 im Zug · gerade eben'],
  [{ zuletzt_min: 89 }, 'zuletzt vor 89 Min.'],
  [{ zuletzt_min: 90 }, 'zuletzt vor 2 Std.'],
  [{}, 'gerade eben'],
])('what a friend reads of it: %#', (mit, text) => {
  expect(statusText({ user_id: 'lea', name: 'Lea', lat: 47, lon: 7, ...mit })).toBe(text)
})
