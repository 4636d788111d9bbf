import { land } from './land'

test.each([
  ['CD', 'Kongo-Kinshasa'],
  ['CI', 'Côte d’Ivoire'],
  ['MD', 'Republik Moldau'],
  ['SB', 'Salomon-Inseln'],
  ['XK', 'Kosovo'],
  ['ZW', 'Zimbabwe'],
] as const)('%s is called %s, the Swiss way', (code, name) => {
  expect(land[code]).toBe(name)
})
