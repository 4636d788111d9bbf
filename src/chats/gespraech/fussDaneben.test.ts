import type { Nachricht } from '../typen'
import { fussDaneben } from './fussDaneben'

const eigene: Nachricht = { id: 7, at: '2027-01-01 10:00:00', von_mir: true, text: 'Bis gleich!' }

test.each<[string, Partial<Nachricht>, number, boolean]>([
  ['a few words', {}, 16, true],
  ['the same in very large type', {}, 27, false],
  ['words that fill a line', { text: 'Ja, genau so machen wir das!' }, 16, false],
  ['words with the way to their translation below', { von_mir: false }, 16, false],
  ['a sign that needs no translation', { von_mir: false, text: '😀' }, 16, true],
  ['words of a request, which has no translation', { von_mir: false, id: 'anf_1' }, 16, true],
])('%s', (_, anders, groesse, daneben) => {
  expect(fussDaneben({ ...eigene, ...anders }, groesse)).toBe(daneben)
})
