import { ohneWen, publikumWahl } from './publikumWahl'

const gruppen = [{ id: '7', name: 'Wandern' }]
const womit = { nurChat: false, raeume: ['kochen'], gruppen }
const werte = (mehr: Partial<Parameters<typeof publikumWahl>[0]>) =>
  publikumWahl({ ...womit, ...mehr }).map(([wert]) => wert)

const ALLE = ['meine_raeume', 'freunde', 'matches', 'enge_freunde', 'interessen', 'raum:kochen', 'gruppe:7']

test.each([
  ['a full account', {}, ALLE],
  ['a chat account', { nurChat: true }, ['freunde', 'enge_freunde', 'gruppe:7']],
  ['after an event', { vorgabe: 'erlebnis:1' as const }, ['erlebnis:1', ...ALLE]],
  ['from a room', { vorgabe: 'raum:kochen' as const }, ['raum:kochen', ...ALLE.toSpliced(5, 1)]],
])('%s', (_, mehr, erwartet) => expect(werte(mehr)).toEqual(erwartet))

test('a group is called by its name', () => {
  expect(publikumWahl(womit).at(-1)).toEqual(['gruppe:7', '👪 Nur Wandern'])
})

test.each([
  ['meine_raeume', 'oeffentlich', /^$/],
  ['meine_raeume', 'verborgen', /Pause/],
  ['raum:kochen', 'anonym', /♥/],
  ['freunde', 'verborgen', /^$/],
  ['gruppe:7', 'anonym', /^$/],
] as const)('a story for %s by somebody who is "%s" says who misses it: %s', (publikum, wie, text) => {
  expect(ohneWen(publikum, [], wie)).toMatch(text)
})
