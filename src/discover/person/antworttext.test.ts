import { raumantwortText } from './antworttext'

test.each([
  [{ frage: 'x', w: ['a', 'b'], t: 'und mehr' }, '🔒 x: a, b — und mehr'],
  [{ frage: 'x', w: 'a' }, '🔒 x: a'],
  [{ frage: 'x', t: 'nur Worte' }, '🔒 x: nur Worte'],
])('a room answer %j', (antwort, text) => expect(raumantwortText(antwort)).toBe(text))
