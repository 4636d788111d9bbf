import { neuer } from './neuer'

test.each([
  ['1.10.0', '1.9.9', true],
  ['1.0.0.7', '1.0.0', false],
  ['1.0', '1.0.0', false],
  ['2', '1.9.9', true],
  ['0.9', '1.0.0', false],
  ['neu', '1.0.0', false],
])('%s beside %s is newer: %p', (angeboten, eigene, ja) => {
  expect(neuer(angeboten, eigene)).toBe(ja)
})
