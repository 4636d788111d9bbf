import { kennwortFehler } from './kennwortFehler'
import { tokenAus } from './tokenAus'

test.each([
  ['Hier: https://velun.example/passwort-neu?token=a%2Bb&x=1 bis bald', 'a+b'],
  ['https://velun.example/passwort-neu?x=1&token=ab', 'ab'],
  [' ab-_1 ', 'ab-_1'],
  ['?token=', '?token='],
])('%s holds %s', (text, token) => {
  expect(tokenAus(text)).toBe(token)
})

test.each([
  ['123456789', 'anders', 'mindestens 10'],
  ['1234567890', '1234567891', 'nicht gleich'],
  ['1234567890', '1234567890', ''],
])('the new password %s, then %s: "%s"', (neues, nochmals, fehler) => {
  expect(kennwortFehler(neues, nochmals)).toContain(fehler)
  expect(kennwortFehler(neues, nochmals) === '').toBe(fehler === '')
})
