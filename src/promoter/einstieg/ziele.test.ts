import { esNaechstesZiel, esZielNach, NACH_CODE } from './ziele'

test.each([
  [undefined, NACH_CODE],
  [{ naechster: { schritt: 'promoter' } }, NACH_CODE],
  [{ naechster: { schritt: 'constructor' } }, NACH_CODE],
  [{ naechster: { schritt: 'kontakte' } }, '/freunde-finden?einstieg=1'],
  [{ wahl: 'kunde', pimo: true }, '/pimo-nachrichten'],
  [{ wahl: 'kunde' }, NACH_CODE],
  [{ pimo: true }, NACH_CODE],
])('after %j comes %s', (stand, ziel) => {
  expect(esZielNach(stand)).toBe(ziel)
})

test('the promoter steps open a sheet, not a route', () => {
  expect(esNaechstesZiel({ schritt: 'link' }, {})).toBe('blatt')
})
