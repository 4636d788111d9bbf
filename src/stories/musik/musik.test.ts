import { danach } from './danach'
import { istStueck } from './istStueck'

test('taps go through all tracks, then to none', () => {
  const liste = ['a', 'b', 'c'].map((id) => ({ id, titel: id }))
  expect(['', 'a', 'b', 'c', 'weg'].map((id) => danach(liste, id))).toEqual(['a', 'b', 'c', '', 'a'])
})

test.each([
  ['abc', true],
  ['ab', false],
  ['Abc', false],
  ['a b c', false],
  ['../x', false],
  ['a'.repeat(60), true],
  ['a'.repeat(61), false],
])('%s can be a track: %s', (id, kann) => expect(istStueck(id)).toBe(kann))
