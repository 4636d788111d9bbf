import { ALLE, kartenWeg, kmZwischen } from './anfrage'

const BILD = { w: 7.5, s: 46.2, e: 8.123456, n: 47, z: 11 }

test.each([
  [ALLE, '/partner/karte?bbox=7.5000,46.2000,8.1235,47.0000&limit=1000'],
  [
    { sparten: ['gastro', 'tiere'], kategorie: '' },
    '/partner/karte?bbox=7.5000,46.2000,8.1235,47.0000&limit=1000&sparte=gastro,tiere',
  ],
  [
    { sparten: ['gastro'], kategorie: 'bar_cafe' },
    '/partner/karte?bbox=7.5000,46.2000,8.1235,47.0000&limit=1000&sparte=gastro&kategorie=bar_cafe',
  ],
])('%j', (filter, weg) => expect(kartenWeg(BILD, filter)).toBe(weg))

test('from Bern to Zurich it is nearly a hundred kilometres', () => {
  expect(Math.round(kmZwischen({ lat: 46.948, lon: 7.447 }, { lat: 47.377, lon: 8.541 }))).toBe(95)
})
