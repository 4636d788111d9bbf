import { lage } from './lage'
import type { Abstimmung } from './typen'

const option = { wahl: 'a', text: 'A', waehlbar: true }
const stand = (mehr: Partial<Abstimmung>, meine: Partial<Abstimmung['meine']> = {}): Abstimmung => ({
  eingerichtet: true,
  angemeldet: true,
  phase: 'schaetzen',
  optionen: [option],
  meine: { darf_schaetzen: false, geburt_noetig: false, ...meine },
  texte: { geburt: 'Geburtsdatum?' },
  ...mehr,
})

test.each([
  [stand({}, { darf_schaetzen: true }), 'waehlen'],
  [stand({}, { darf_schaetzen: true, geburt_noetig: true }), 'geburt'],
  [stand({ phase: 'schluss' }, { wahl: 'a' }), 'gewaehlt'],
  [stand({ phase: 'pause' }, { wahl: 'a' }), undefined],
  [stand({}, { wahl: 'weg' }), undefined],
  [stand({ angemeldet: false }, { darf_schaetzen: true }), undefined],
])('case %#: %s', (eine, art) => {
  expect(lage(eine)?.art).toBe(art)
})
