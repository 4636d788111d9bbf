import { ersteWahl, ohneWen, publikumWahl, raeumeFuerAlle } from './publikumWahl'

const gruppen = [{ id: '7', name: 'Wandern' }]
const womit = { nurChat: false, raeume: { kochen: { aktiv: true }, velo: { aktiv: false } }, gruppen }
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
  ['meine_raeume', { sichtbarkeit: 'oeffentlich' }, /^$/],
  ['meine_raeume', { sichtbarkeit: 'verborgen' }, /Pause/],
  ['meine_raeume', { inRaeumen: [] }, /niemand/],
  ['raum:kochen', { sichtbarkeit: 'anonym', inRaeumen: [] }, /♥/],
  ['freunde', { sichtbarkeit: 'verborgen', inRaeumen: [] }, /^$/],
  ['gruppe:7', { sichtbarkeit: 'anonym' }, /^$/],
] as const)('a story for %s by somebody who is %j says who misses it: %s', (publikum, lage, text) => {
  expect(ohneWen(publikum, { anonym: [], ...lage })).toMatch(text)
})

test.each([
  ['a room where others know the member', ['kochen'], [], 'meine_raeume'],
  ['a protected one alone', [], [], 'freunde'],
  ['one where they are anonymous', ['kochen'], ['raum:kochen'], 'freunde'],
] as const)('with %s a story begins for %4$s', (_, oeffentlich, anonym, erste) => {
  const themen = { raeume: womit.raeume as never, oeffentlich: [...oeffentlich] }
  expect(ersteWahl(false, raeumeFuerAlle(themen, anonym))).toBe(erste)
})
