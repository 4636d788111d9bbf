/*
 * Pins the short texts for media counts, birthdays and dialled numbers, including singular, plural
 * and none.
 */
import { geburtstagText, medienText, waehlbar } from './kontakttexte'

test.each([
  [2, 3, '2 Medien · 3 Links'],
  [1, 1, '1 Medium · 1 Link'],
  [0, 0, 'Noch keine'],
])('%i media and %i links read "%s"', (anzahl, links, text) => {
  expect(medienText({ anzahl, links, vorschau: [] })).toBe(text)
})

// The month comes first in the input and last in the text. Brackets and hyphens go too; the plus
// stays.
test('a birthday has a point after the month too, a number is dialled without its blanks', () => {
  expect([geburtstagText('05-17'), waehlbar('+41 (0)79 123-45')]).toEqual(['17.05.', 'tel:+4107912345'])
})
