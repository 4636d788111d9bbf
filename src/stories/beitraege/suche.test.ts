import { spracheSetzen } from '@/shell/texte'
import type { Beitrag } from '../typen'
import { suchtext, trifft } from './suche'

beforeAll(() => spracheSetzen('de'))

const gipfel: Beitrag = {
  ...{ id: 'a', art: 'foto', created_at: '2026-03-05 12:00:00', archiv_bis: '2027-03-05 12:00:00' },
  ...{ ort: 'Säntis', event: { titel: 'Skitour' } },
}

test.each([
  ['', true],
  ['  märz SANTIS ', true],
  ['05.03.', true],
  ['2026 donnerstag skitour', true],
  ['april', false],
  ['märz rigi', false],
])('a search for "%s" finds a tour of March: %s', (suche, da) =>
  expect(trifft(suchtext(gipfel), suche)).toBe(da),
)
