import { reihen } from './reihen'

test.each([
  ['a', 'a', 'a'],
  ['ab', 'a b', 'ab'],
  ['abc', 'ab c', 'abc'],
  ['abcd', 'ab cd', 'ab cd'],
  ['abcde', 'ab cd e', 'abc de'],
])('%s stand as "%s" on an upright screen, as "%s" on a wide one', (alle, hoch, quer) => {
  const zeilen = (breit: boolean) =>
    reihen([...alle], breit)
      .map((reihe) => reihe.join(''))
      .join(' ')
  expect([zeilen(false), zeilen(true)]).toEqual([hoch, quer])
})
