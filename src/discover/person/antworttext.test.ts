import { spracheSetzen } from '@/shell/texte'
import { interessenName, raumantwortText } from './antworttext'

beforeAll(() => spracheSetzen('de'))

test.each([
  [{ frage: 'x', w: ['a', 'b'], t: 'und mehr' }, '🔒 x: a, b — und mehr'],
  [{ frage: 'x', w: 'a' }, '🔒 x: a'],
  [{ frage: 'x', t: 'nur Worte' }, '🔒 x: nur Worte'],
])('a room answer %j', (antwort, text) => expect(raumantwortText(antwort)).toBe(text))

test.each([
  ['velo', 'Fahrrad'],
  ['theater_kino', 'Theater & Kino'],
  ['eigene:Drachen bauen', 'Drachen bauen'],
])('an interest, or a room among them: %s', (eines, text) => expect(interessenName(eines)).toBe(text))
