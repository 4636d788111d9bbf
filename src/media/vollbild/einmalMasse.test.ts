import { einmalMasse } from './einmalMasse'

const flaeche = { breite: 360, hoehe: 700 }

test('a photo takes the width, and a tall one the height, each in its own proportions', () => {
  expect(einmalMasse({ width: 4, height: 3 }, flaeche)).toEqual({ width: 345.6, height: 259 })
  const { width, height } = einmalMasse({ width: 1, height: 4 }, flaeche)
  expect([width, height]).toEqual([161, 644])
})
