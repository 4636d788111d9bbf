import { istAnders } from './atName'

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
