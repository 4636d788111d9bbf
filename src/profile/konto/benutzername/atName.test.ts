import { istAnders, tagMonatJahr } from './atName'

test.each([
  ['', false],
  ['  ', false],
  [' @Lea.M ', false],
  ['lea.m', false],
  ['lea', true],
  ['@@lea.m', true],
])('"%s" typed by lea.m is another name: %s', (eingabe, anders) => {
  expect(istAnders(eingabe, 'lea.m')).toBe(anders)
})

test('a day is written as people write it', () => {
  expect(tagMonatJahr('2027-03-05 23:10:00')).toBe('05.03.2027')
})
