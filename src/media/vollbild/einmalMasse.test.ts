import { einmalMasse } from './einmalMasse'

const flaeche = { breite: 360, hoehe: 700 }

test('a photo takes the width, and a tall one the height, each in its own proportions', () => {
  const breit = einmalMasse({ width: 4, height: 3 }, flaeche)
  expect([breit.width.toFixed(1), breit.height]).toEqual(['345.6', 259])
  const { width, height } = einmalMasse({ width: 1, height: 4 }, flaeche)
  expect([width, height]).toEqual([161, 644])
})
