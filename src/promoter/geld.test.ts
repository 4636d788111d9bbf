import { geld } from './geld'

test.each([
  [12345, undefined, 'CHF 123.45'],
  [5, 'EUR', 'EUR 0.05'],
  [-300, undefined, 'CHF 0.00'],
  [undefined, undefined, 'CHF 0.00'],
])('%s Rappen in %s reads %s', (rappen, waehrung, text) => {
  expect(geld(rappen, waehrung)).toBe(text)
})
