import { CODES } from './laender'
import { istHandy, telefonInfo } from './telefonInfo'

test.each([
  ['ch', '+41', '0'],
  ['IT', '+39', ''],
  ['HU', '+36', '06'],
  ['PN', '+64', '0'],
  ['XX', '', ''],
  ['', '', ''],
])('numbers of "%s" begin with "%s" abroad and "%s" at home', (code, vorwahl, trunk) => {
  expect(telefonInfo(code)).toMatchObject({ vorwahl, trunk })
})

test('every country has its numbers', () => {
  expect(CODES.filter((code) => !telefonInfo(code).mobil)).toEqual(['XX'])
})

test.each([
  ['+41791234567', true],
  ['+41442345678', false],
  ['+4179123456', false],
  ['+4915112345678', true],
  ['+493012345678', false],
  ['+4740612345', true],
  ['+4722123456', false],
  ['+12125550123', true],
  ['+18005550123', false],
  ['+999123', true],
])('%s is a mobile number: %s', (nummer, mobil) => {
  expect(istHandy(nummer)).toBe(mobil)
})
