import { codeAusText } from './codeAusText'

test.each([
  ['Dein Code ist 123 456, gültig bis 10 Uhr.', '123456'],
  ['123-456 oder 654-321', '123456'],
  ['12345678', '123456'],
  ['VELUN123456', '123456'],
  ['12a', '12'],
  [undefined, ''],
])('%j holds the code %j', (text, code) => {
  expect(codeAusText(text)).toBe(code)
})
