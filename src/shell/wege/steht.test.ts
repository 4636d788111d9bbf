import { steht } from './steht'

jest.mock('@/shell/wege/gemacht/offen.json', () => ['/(tabs)/pimo', '/freunde', '/kontakt/[id]'])

test.each([
  ['/(tabs)/pimo', false],
  ['/pimo', false],
  ['/freunde?gruppe=1', false],
  [{ pathname: '/kontakt/[id]', params: { id: 'u1' } }, false],
  ['/freunde-finden', true],
  ['/(tabs)/matches?neu=kontakt', true],
  [{ pathname: '/chat/[id]', params: { id: 'c1' } }, true],
] as const)('%j has its screen: %p', (ort, da) => {
  expect(steht(ort)).toBe(da)
})
