/*
 * Pins how qrText picks a search word from links, broken encodings, overlong texts and no text at
 * all.
 */
import { qrText } from './qrText'

// The first matching parameter wins. A path keeps at most 20 characters after /f/, while the
// single one in /f/a is too few, so the whole trimmed text is searched.
test.each([
  ['https://velun.example/chats?kontakt=Ab12', '/f/Ab12'],
  ['https://velun.example/?suche=%40anna&x=1', '@anna'],
  ['https://velun.example/?suche=anna+b&kontakt=Ab12#f', 'anna+b'],
  ['https://velun.example/?x=1&kontakt=Ab12&suche=anna', '/f/Ab12'],
  ['https://velun.example/p/abc_DEF-1?fr=1', '/p/abc_DEF-1'],
  ['https://velun.example/f/abcdefghijklmnopqrstuvwxyz', '/f/abcdefghijklmnopqrst'],
  [' https://velun.example/f/a ', 'https://velun.example/f/a'],
  ['?suche=%E0%A4%A', '%E0%A4%A'],
  ['a'.repeat(300), 'a'.repeat(200)],
  [undefined, ''],
])('the code "%s" searches for "%s"', (code, wort) => {
  expect(qrText(code)).toBe(wort)
})
